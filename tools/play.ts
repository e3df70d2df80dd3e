import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { serve } from './serve';

// The server comes first: if its port or its accounts are taken, nobody waits for the pictures to learn it.
const server = await serve({ port: Number(process.env.PORT ?? 30000), page: 'dist', director: process.env.DIRECTOR === '1' });
// Drawing takes gigabytes. Only when a process ends are they free again, and this one stays.
const builder = spawn(process.execPath, ['tools/run.mjs', 'buildPage'], { stdio: 'inherit' });
// A terminal's Ctrl+C comes twice, the second time by way of `run.mjs`: that must not cut short what is being saved.
let stopped: Promise<void> | undefined;
const end = async (code: number) => {
  builder.kill();
  stopped ??= server.stop();
  await stopped;
  process.exit(code);
};
for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => end(0));

const [fault] = await once(builder, 'exit');
if (fault !== 0) await end(1);
console.log(`\nPlay at http://localhost:${server.port}\nAccept the terms, tap “Guest Login”, then “Quick start”. Ctrl+C ends the game.\n`);
