import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { onTestFinished } from 'vitest';
import { type RunningServer, type ServerOptions, startServer } from '../main';

/** A server for one test, on a free port and with accounts of its own. `lines` is its log. */
export async function startTestServer(options: ServerOptions = {}): Promise<RunningServer & { lines: string[]; data: string }> {
  const lines: string[] = [];
  const data = options.data ?? temporaryFolder();
  const server = await startServer({ port: 0, data, log: (line) => lines.push(line), ...options });
  onTestFinished(() => server.stop());
  return { ...server, lines, data };
}

export function temporaryFolder(): string {
  const folder = mkdtempSync(join(tmpdir(), 'server-test-'));
  onTestFinished(() => rmSync(folder, { recursive: true, force: true }));
  return folder;
}
