import { cpSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, join } from 'node:path';
import { onTestFinished } from 'vitest';
import { ROUND } from '#rules/activities';
import { addDays, monday } from '../days';
import { type RunningServer, type ServerOptions, startServer } from '../main';

/** A Wednesday morning, so that neither midnight nor the end of a festival falls into a test. */
export const testDay = new Date(2026, 5, 10, 9).getTime();

/** Nine o'clock on a day of the cycle in which activities repeat, counted from 0. */
export const morningOf = (day: number): number => addDays(monday(0), 700 * ROUND + day) + 9 * 3600_000;

interface TestServer extends RunningServer {
  /** Everything that it has logged. */
  lines: string[];
  data: string;
  /** The server's time, unless the director has set its clock. */
  now(): number;
}

/** Starts a server for one test, on a free port and with accounts of its own. */
export async function startTestServer(options: ServerOptions = {}): Promise<TestServer> {
  const lines: string[] = [];
  const data = options.data ?? temporaryFolder();
  const started = performance.now();
  const now = options.now ?? (() => testDay + Math.floor(performance.now() - started));
  const server = await startServer({ port: 0, data, log: (line) => lines.push(line), ...options, now });
  onTestFinished(() => server.stop());
  return { ...server, lines, data, now };
}

export function temporaryFolder(): string {
  const folder = mkdtempSync(join(tmpdir(), 'server-test-'));
  onTestFinished(() => rmSync(folder, { recursive: true, force: true }));
  return folder;
}

/** Copies the accounts as they would be left if that server were killed now. Returns the new folder. */
export function leftBy({ data }: { data: string }): string {
  const left = temporaryFolder();
  cpSync(data, left, { recursive: true, filter: (file) => basename(file) !== 'lock' });
  return left;
}
