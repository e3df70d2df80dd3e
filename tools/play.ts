import { buildPage } from './buildPage';
import { ContentError } from './content/ContentError';
import { serve } from './serve';

await buildPage().catch((error) => {
  console.error(error instanceof ContentError ? error.message : error);
  process.exit(1);
});
const server = await serve({ port: Number(process.env.PORT ?? 30000), page: 'dist', director: process.env.DIRECTOR === '1' });
console.log(`\nPlay at http://localhost:${server.port}\n`);
// A terminal's Ctrl+C comes twice, the second time by way of `run.mjs`: that must not cut short what is being saved.
let stopped: Promise<void> | undefined;
for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  process.on(signal, async () => {
    stopped ??= server.stop();
    await stopped;
    process.exit();
  });
}
