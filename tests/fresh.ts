import { Console } from 'node:console';
import { Writable } from 'node:stream';
import { afterAll, vi } from 'vitest';

// Runs before each file of unit tests. They share threads, which takes a third of the time, but no state: every file loads its modules anew.
vi.unstubAllGlobals();
vi.useRealTimers();
vi.resetModules();

// Pictures that a test doesn't have may still be looked for when it has ended. On a busy machine a thread that is told of them while it closes fails.
const nowhere = new Writable({ write: (_text, _encoding, done) => done() });
afterAll(() => {
  vi.stubGlobal('console', new Console(nowhere));
});
