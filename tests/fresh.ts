import { Console } from 'node:console';
import { Writable } from 'node:stream';
import { afterAll, vi } from 'vitest';

// Runs before each file of unit tests. The files share threads, which takes a third of the time, but no state: each one loads its modules
// again.
vi.unstubAllGlobals();
vi.useRealTimers();
vi.resetModules();

// When a test has ended, pictures that it doesn't have may still be loading, and their errors would be logged. On a busy machine, a thread
// that logs while it closes makes the run fail.
const nowhere = new Writable({ write: (_text, _encoding, done) => done() });
afterAll(() => {
  vi.stubGlobal('console', new Console(nowhere));
});
