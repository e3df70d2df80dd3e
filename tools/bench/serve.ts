import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { build } from 'vite';
import { PageFiles } from '../../server/web/PageFiles';
import { buildProto } from '../proto/build';

const folder = '.cache/bench';

/**
 * Builds the programs as the game is built for players, and serves each at `/?NAME` on a page with nothing but a canvas. Returns the
 * address.
 */
export async function serve(programs: Record<string, string>): Promise<string> {
  await buildProto();
  await build({
    configLoader: 'native',
    logLevel: 'error',
    build: {
      outDir: folder,
      emptyOutDir: true,
      copyPublicDir: false,
      // Keeps the names of functions readable in profiles.
      minify: false,
      reportCompressedSize: false,
      rolldownOptions: { input: programs, output: { entryFileNames: '[name].js' } },
    },
  });
  const files = [new PageFiles(folder), new PageFiles('.cache/content/public')];
  const server = createServer(async (request, response) => {
    const { pathname, searchParams } = new URL(request.url ?? '', 'http://localhost');
    // Without these headers, the browser makes its clock less exact.
    response.setHeader('Cross-Origin-Opener-Policy', 'same-origin');
    response.setHeader('Cross-Origin-Embedder-Policy', 'require-corp');
    const [name = ''] = searchParams.keys();
    if (pathname === '/' && name in programs) {
      response.setHeader('Content-Type', 'text/html; charset=utf-8');
      response.end(`<!doctype html><link rel="icon" href="data:," /><style>body { margin: 0 } canvas { display: block; width: 100vw; height: 100vh }</style>
        <canvas id="game"></canvas><script type="module" src="/${name}.js"></script>`);
      return;
    }
    // Asks for uncompressed files: compressing them would take longer than sending them.
    request.headers['accept-encoding'] = '';
    for (const one of files) if (await one.answer(pathname, request, response)) return;
    response.writeHead(404).end();
  });
  await new Promise<void>((ready) => server.listen(0, '127.0.0.1', ready));
  return `http://127.0.0.1:${(server.address() as AddressInfo).port}/`;
}
