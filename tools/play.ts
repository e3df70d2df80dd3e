import { buildPage } from './buildPage';
import { ContentError } from './content/ContentError';
import { serve } from './serve';

await buildPage().catch((error) => {
  console.error(error instanceof ContentError ? error.message : error);
  process.exit(1);
});
const server = await serve({ port: Number(process.env.PORT ?? 30000), page: 'dist', director: process.env.DIRECTOR === '1' });
console.log(`\nPlay at http://localhost:${server.port}\n`);
for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  process.once(signal, async () => {
    await server.stop();
    process.exit();
  });
}
