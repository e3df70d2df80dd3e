import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { serve } from './serve';

// The disk with the log may be full, or the program that reads it may have ended. The game goes on without it.
for (const output of [process.stdout, process.stderr]) output.on('error', () => {});

// The server starts before the pictures are drawn: if its port or its accounts are in use, the player learns it at once.
const server = await serve({ port: Number(process.env.PORT ?? 30000), page: 'dist', director: process.env.DIRECTOR === '1' });
// Drawing takes gigabytes of memory, which are only free again when the process ends. So it has a process of its own, while this one stays.
const builder = spawn(process.execPath, ['tools/run.mjs', 'buildPage'], { stdio: 'inherit' });
// Ctrl+C in a terminal sends two signals, the second one through `run.mjs`. The second must not interrupt the server while it saves.
let stopped: Promise<void> | undefined;
const end = async (code: number) => {
  builder.kill();
  stopped ??= server.stop();
  await stopped;
  process.exit(code);
};
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.on(signal, () => end(0));

const [fault] = await once(builder, 'exit');
if (fault !== 0) await end(1);
console.log(`\nPlay at http://localhost:${server.port}\nAccept the terms, tap “Guest Login”, then “Quick start”. Ctrl+C ends the game.\n`);
