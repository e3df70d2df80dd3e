import { cpSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, join } from 'node:path';
import { onTestFinished } from 'vitest';
import { type RunningServer, type ServerOptions, startServer } from '../main';

/** A Wednesday's morning: neither midnight nor a festival's end falls between the steps of a test. */
export const testDay = new Date(2026, 5, 10, 9).getTime();

interface TestServer extends RunningServer {
  /** Its log. */
  lines: string[];
  data: string;
  /** Its time, unless the director has set the clock. */
  now(): number;
}

/** A server for one test, on a free port and with accounts of its own. */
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

/** The accounts as they would stand if that server were killed at this moment. */
export function leftBy({ data }: { data: string }): string {
  const left = temporaryFolder();
  cpSync(data, left, { recursive: true, filter: (file) => basename(file) !== 'lock' });
  return left;
}
