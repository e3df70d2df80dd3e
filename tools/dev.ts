import { createServer } from 'vite';
import { serve } from './serve';

// The game's page for those who work on it: changes show at once. The local server runs beside it, on a port that the page is told.
const server = await serve({ port: 0, director: true });
process.env.VITE_LOCAL_SERVER_PORT = String(server.port);
const page = await createServer({ configLoader: 'native', server: { port: Number(process.env.PORT ?? 5173) } });
await page.listen();
page.printUrls();
console.log(`  ➜  Server:  http://localhost:${server.port}/, where the director takes orders`);
