import { createServer } from 'vite';

// The game's page for those who work on it: changes show at once. The local server runs beside it.
process.env.DIRECTOR ??= '1';
const { startServer } = await import('../server/main');
const server = await startServer({});
const page = await createServer({ configLoader: 'native', server: { port: 5173, host: true } });
await page.listen();
console.log(`Local server on port ${server.port}.`);
page.printUrls();
