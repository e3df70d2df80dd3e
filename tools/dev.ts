import { createServer } from 'vite';
import { buildNames } from './names';
import { buildProto } from './proto/build';
import { serve } from './serve';

// Starts the page for developers, which shows changes at once, and the local server. The director takes orders at the page's address.
const server = await serve({ port: 0, director: true });
process.env.VITE_LOCAL_SERVER_PORT = String(server.port);
const page = await createServer({
  configLoader: 'native',
  server: { port: Number(process.env.PORT ?? 30000), proxy: { '/director/': `http://127.0.0.1:${server.port}` } },
});
await page.listen();
console.log(`\nPlay at ${page.resolvedUrls?.local[0]}\nAfter changes of the server, start this command again.\n`);

/** Tells the compiler about new windows, texts, tables and messages. */
const tellCompiler = () => Promise.all([buildProto(), buildNames()]).catch(console.error);
await tellCompiler();
let waiting = false;
page.watcher.on('all', (event, file) => {
  if (waiting || (event === 'change' && !file.endsWith('.proto'))) return;
  waiting = true;
  // Editors and git write several files at once, so wait for the others.
  setTimeout(() => {
    waiting = false;
    void tellCompiler();
  }, 100);
});
