import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { TestProject } from 'vitest/node';
import { startServer } from '../server/main';

declare module 'vitest' {
  export interface ProvidedContext {
    /** Where the game is played during the journeys. */
    address: string;
  }
}

/** One local server with the built page for all journeys, its accounts in a folder that goes with it. */
export default async function setup(project: TestProject): Promise<() => Promise<void>> {
  const data = mkdtempSync(join(tmpdir(), 'journeys-'));
  const server = await startServer({ port: 0, page: 'dist', data, director: true, log: () => {} });
  project.provide('address', `http://127.0.0.1:${server.port}`);
  return async () => {
    await server.stop();
    rmSync(data, { recursive: true, force: true });
  };
}
