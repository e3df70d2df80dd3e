import { createReadStream, existsSync, readFileSync } from 'node:fs';
import { basename, join, sep } from 'node:path';
import { setTimeout as delay } from 'node:timers/promises';
import type { Plugin, ViteDevServer } from 'vite';
import { buildContent } from './build';
import { ContentError } from './ContentError';

const types: Record<string, string> = { json: 'application/json', webp: 'image/webp', avif: 'image/avif' };

/** Makes the content before Vite starts, serves it at `/content/`, and keeps it up to date while someone works on it. */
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
      // Vite's own way to serve this folder learns of new files only some time after they are written.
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

/** Builds again after each change of a source or a drawing helper, then reloads the page. */
function watch(server: ViteDevServer, root: string): void {
  const folders = ['resources', 'art'].map((folder) => join(root, folder) + sep);
  let waiting = false;
  let last = Promise.resolve();
  server.watcher.on('all', (_, file) => {
    if (waiting || file.endsWith('.tsx') || !folders.some((folder) => file.startsWith(folder))) return;
    waiting = true;
    last = last.then(async () => {
      // An editor or a version control system writes several files at once.
      await delay(50);
      waiting = false;
      const before = indexOf(root);
      await update(root);
      if (indexOf(root) !== before) server.ws.send({ type: 'full-reload' });
    });
  });
}

/** Names every file by its content, so it differs whenever anything does. */
const indexOf = (root: string) => readFileSync(join(root, '.cache/content/public/content/index.json'), 'utf8');

/** Faults are only told: the page goes on with what was last good. */
async function update(root: string): Promise<void> {
  try {
    await buildContent({ root });
  } catch (error) {
    console.error(error instanceof ContentError ? `Content:\n${error.message}` : error);
  }
}
