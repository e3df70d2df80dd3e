import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { TestProject } from 'vitest/node';
import { startServer } from '../server/main';

declare module 'vitest' {
  export interface ProvidedContext {
    /** The address at which the journeys open the game. */
    address: string;
  }
}

/** Starts one local server with the built page for all journeys. Its accounts are in a folder that is deleted afterwards. */
export default async function setup(project: TestProject): Promise<() => Promise<void>> {
  const data = mkdtempSync(join(tmpdir(), 'journeys-'));
  const server = await startServer({ port: 0, page: 'dist', data, director: true, log: () => {} });
  project.provide('address', `http://127.0.0.1:${server.port}`);
  return async () => {
    await server.stop();
    rmSync(data, { recursive: true, force: true });
  };
}
