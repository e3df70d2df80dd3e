import { startServer } from '../server/main';
import { buildPage } from './buildPage';
import { ContentError } from './content/ContentError';

await buildPage().catch((error) => {
  console.error(error instanceof ContentError ? error.message : error);
  process.exit(1);
});
const port = Number(process.env.PORT ?? 30000);
const server = await startServer({ port, page: 'dist', data: process.env.DATA, director: process.env.DIRECTOR === '1' }).catch((error) => {
  if (error.code !== 'EADDRINUSE') throw error;
  console.error(`Port ${port} is taken: is the game running already? Another one: PORT=30001 npm start`);
  process.exit(1);
});
console.log(`\nPlay at http://localhost:${server.port}\n`);
for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  process.once(signal, async () => {
    await server.stop();
    process.exit();
  });
}
