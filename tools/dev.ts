import { createServer } from 'vite';
import { serve } from './serve';

// Starts the page for developers, which shows changes at once, and the local server on a port of its own.
const server = await serve({ port: 0, director: true });
process.env.VITE_LOCAL_SERVER_PORT = String(server.port);
const page = await createServer({ configLoader: 'native', server: { port: Number(process.env.PORT ?? 5173) } });
await page.listen();
page.printUrls();
console.log(`  ➜  Server:  http://localhost:${server.port}/, where the director takes orders`);
