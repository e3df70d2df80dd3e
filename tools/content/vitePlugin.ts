import { createReadStream, existsSync, readFileSync } from 'node:fs';
import { basename, join, sep } from 'node:path';
import { setTimeout as delay } from 'node:timers/promises';
import type { Plugin, ViteDevServer } from 'vite';
import { buildContent } from './build';
import { ContentError } from './ContentError';

const types: Record<string, string> = { json: 'application/json', webp: 'image/webp', avif: 'image/avif' };

/** Builds the content before Vite starts, serves it at `/content/`, and builds it again when a source changes. */
export function contentPlugin(root = process.cwd()): Plugin {
  const publicDir = join(root, '.cache/content/public');
  return {
    name: 'content',

    async config(_, { command, isPreview }) {
      if (isPreview) return undefined;
      if (command === 'build') await buildContent({ root });
      else await update(root);
      return { publicDir };
    },

    configureServer(server) {
      watch(server, root);
      // Vite itself could serve this folder, but it notices new files too late.
      server.middlewares.use('/content/', (request, response) => {
        const name = basename((request.url ?? '').replace(/[?#].*/, ''));
        const file = join(publicDir, 'content', name);
        if (!name || !existsSync(file)) {
          response.writeHead(404).end();
          return;
        }
        response.setHeader('Content-Type', types[name.slice(name.lastIndexOf('.') + 1)] ?? 'application/octet-stream');
        createReadStream(file).pipe(response);
      });
    },
  };
}

/** Builds the content again when a source or one of the drawing helpers changes, and then reloads the page. */
function watch(server: ViteDevServer, root: string): void {
  const folders = ['resources', 'art'].map((folder) => join(root, folder) + sep);
  let waiting = false;
  let last = Promise.resolve();
  server.watcher.on('all', (_, file) => {
    if (waiting || file.endsWith('.tsx') || !folders.some((folder) => file.startsWith(folder))) return;
    waiting = true;
    last = last.then(async () => {
      // Editors and git write several files at once, so wait for the others.
      await delay(50);
      waiting = false;
      const before = indexOf(root);
      await update(root);
      if (indexOf(root) !== before) server.ws.send({ type: 'full-reload' });
    });
  });
}

/** The index changes whenever any content does, because it names every file by a hash of its content. */
const indexOf = (root: string) => readFileSync(join(root, '.cache/content/public/content/index.json'), 'utf8');

/** Builds the content. Faults are only printed, and the page keeps the last good version. */
async function update(root: string): Promise<void> {
  try {
    await buildContent({ root });
  } catch (error) {
    console.error(error instanceof ContentError ? `Content:\n${error.message}` : error);
  }
}
