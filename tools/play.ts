import { buildPage } from './buildPage';
import { ContentError } from './content/ContentError';
import { serve } from './serve';

// The server comes first: if its port or its accounts are taken, nobody waits for the pictures to learn it.
const server = await serve({ port: Number(process.env.PORT ?? 30000), page: 'dist', director: process.env.DIRECTOR === '1' });
// A terminal's Ctrl+C comes twice, the second time by way of `run.mjs`: that must not cut short what is being saved.
let stopped: Promise<void> | undefined;
const end = async (code: number) => {
  stopped ??= server.stop();
  await stopped;
  process.exit(code);
};
for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => end(0));

await buildPage().catch((error) => {
  console.error(error instanceof ContentError ? error.message : error);
  return end(1);
});
console.log(`\nPlay at http://localhost:${server.port}\nAccept the terms, tap “Guest Login”, then “Quick start”. Ctrl+C ends the game.\n`);
