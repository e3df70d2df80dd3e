import { createHash } from 'node:crypto';
import { copyFileSync, existsSync, mkdirSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
import { fileURLToPath } from 'node:url';
import { promisify } from 'node:util';
import { brotliCompress } from 'node:zlib';
import { buildContent } from './content/build';
import { ContentError } from './content/ContentError';
import { buildNames } from './names';
import { buildProto } from './proto/build';

/** The files from which the page is built, besides the content. */
const sources = [
  'src',
  'resources',
  'rules',
  'proto',
  'index.html',
  'vite.config.ts',
  'package-lock.json',
  ...['', '.local', '.production', '.production.local'].map((which) => `.env${which}`),
  ...['chunks', 'earlyFiles', 'icon', 'startLogo'].map((name) => `tools/${name}.ts`),
];

/** Where a new page is built. Players load the old one from `dist/` until the new one is complete. */
const newPage = '.cache/page';

/** Builds the page into `dist/`, unless it was already built from exactly the same sources. */
export async function buildPage(): Promise<void> {
  await Promise.all([buildProto(), buildNames()]);
  const content = await buildContent({
    root: process.cwd(),
    progress: existsSync('.cache/content/memory.json') ? undefined : tellTenths(),
  });
  // Environment variables set the servers' addresses and the keys, so they are part of the sources.
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('VITE_'));
  const hash = createHash('sha256').update(JSON.stringify([content, settings]));
  for (const file of sources.flatMap(filesIn)) hash.update(file).update(readFileSync(file));
  const print = hash.digest('hex');
  const mark = 'dist/.sources';
  if (existsSync(mark) && readFileSync(mark, 'utf8') === print) return;
  console.log('Building the page…');
  // Vite is imported only when it is needed, because loading it takes as long as the rest of a start without changes.
  const { build } = await import('vite');
  await build({ configLoader: 'native', logLevel: 'warn', build: { outDir: newPage } });
  await packFirst();
  replacePage();
  writeFileSync(mark, print);
}

/** Replaces the old page while players load it: first come the new files, then the index that names them. The old files go last. */
function replacePage(): void {
  const index = join(newPage, 'index.html');
  for (const file of [...filesIn(newPage).filter((one) => one !== index), index]) {
    const place = join('dist', relative(newPage, file));
    mkdirSync(dirname(place), { recursive: true });
    // Nobody may load half a file: browsers would keep it for a year.
    copyFileSync(file, `${place}.new`);
    renameSync(`${place}.new`, place);
  }
  for (const file of filesIn('dist')) if (!existsSync(join(newPage, relative('dist', file)))) rmSync(file);
  rmSync(newPage, { recursive: true });
}

/**
 * Compresses the files that a new player waits for as well as possible, which takes seconds. The server compresses all others when a page
 * asks for them.
 */
async function packFirst(): Promise<void> {
  const isFirst = /^(start|login|lobby|room|config|texts|sounds)\b.*\.js(on)?$/;
  const folders = ['assets', 'content'].map((name) => join(newPage, name));
  const files = folders.flatMap((folder) => readdirSync(folder).map((name) => ({ name, file: join(folder, name) })));
  const pack = async ({ file }: { file: string }) => writeFileSync(`${file}.br`, await promisify(brotliCompress)(readFileSync(file)));
  await Promise.all(files.filter(({ name }) => isFirst.test(name)).map(pack));
}

/** Shows the progress, because the first build takes a while. */
function tellTenths(): (share: number) => void {
  let told = 0;
  process.stdout.write('Drawing the pictures…');
  return (share) => {
    for (; told < Math.floor(share * 10); told++) process.stdout.write(` ${told + 1}0%`);
    if (share === 1) process.stdout.write('\n');
  };
}

/** Lists the files below a path. In `resources/` only the prefabs are code of the page; all else there is content. */
function filesIn(path: string): string[] {
  if (!existsSync(path)) return [];
  if (/\.\w+$/.test(path)) return [path];
  return readdirSync(path, { withFileTypes: true })
    .flatMap((entry) => (entry.isDirectory() ? filesIn(join(path, entry.name)) : [join(path, entry.name)]))
    .filter((file) => path.split(/[\\/]/)[0] !== 'resources' || file.endsWith('.tsx'))
    .sort();
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  await buildPage().catch((error) => {
    console.error(error instanceof ContentError ? error.message : error);
    process.exit(1);
  });
}
