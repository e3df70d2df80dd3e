/*
 * Collects the path of each file and folder in the project's main folders, then looks up what the
 * guides name in backticks. A name that matches nothing fails the test, which prints it behind its
 * guide.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { expect, it } from 'vitest';

const root = fileURLToPath(new URL('..', import.meta.url));
const guides = ['README.md', 'CONTRIBUTING.md', 'server/room/balance/README.md'];
const folders = ['art', 'docs', 'proto', 'resources', 'rules', 'server', 'src', 'tests', 'tools'];

it('the guides name only files that exist', () => {
  const there = folders.flatMap((folder) =>
    readdirSync(`${root}${folder}`, { recursive: true }).map((path) => `/${folder}/${String(path).replaceAll('\\', '/')}`),
  );
  const places = new Set([...folders, ...guides, '.cache'].map((path) => `/${path}`));
  // The guides may leave out the beginning of a path and the extension of a file.
  for (const path of there) {
    // Goes from the last part of the path to the whole: `/tools/people/card.ts` yields `/card.ts`,
    // `/people/card.ts` and itself, each also without its extensions.
    for (let at = path.length; at > 0; at = path.lastIndexOf('/', at - 1)) {
      const end = path.slice(path.lastIndexOf('/', at - 1));
      places.add(end).add(end.replace(/(\.\w+)+$/, ''));
    }
  }
  const lost = guides.flatMap((guide) => {
    const text = readFileSync(root + guide, 'utf8').replace(/```.*?```/gs, '');
    const named = [...text.matchAll(/`([\w.-]+\/[\w./-]*|[\w-]+\.(?:ts|tsx|json|mjs|md))`/g)].map(([, path = '']) => path);
    return named
      .filter((path) => !/NAME|NUMBER/.test(path) && !places.has(`/${path.replace(/\/$/, '')}`))
      .map((path) => `${guide}: ${path}`);
  });
  expect(lost).toEqual([]);
});
