import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { promisify } from 'node:util';
import { brotliCompress } from 'node:zlib';
import { buildContent } from './content/build';
import { ContentError } from './content/ContentError';
import { buildNames } from './names';
import { buildProto } from './proto/build';

/** Everything but the content that the built page is made of. */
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

/** Builds the page into `dist/`, unless what is there was made from the very same sources. */
export async function buildPage(): Promise<void> {
  await Promise.all([buildProto(), buildNames()]);
  const content = await buildContent({
    root: process.cwd(),
    progress: existsSync('.cache/content/memory.json') ? undefined : tellTenths(),
  });
  // Servers and keys are set by variables.
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('VITE_'));
  const hash = createHash('sha256').update(JSON.stringify([content, settings]));
  for (const file of sources.flatMap(filesIn)) hash.update(file).update(readFileSync(file));
  const print = hash.digest('hex');
  const mark = 'dist/.sources';
  if (existsSync(mark) && readFileSync(mark, 'utf8') === print) return;
  console.log('Building the page…');
  // It takes as long to load as all else that a start without changes needs.
  const { build } = await import('vite');
  await build({ configLoader: 'native', logLevel: 'warn' });
  await packFirst();
  writeFileSync(mark, print);
}

/** What a newcomer waits for is packed as well as can be, which takes seconds. All else the server packs when it is asked for. */
async function packFirst(): Promise<void> {
  const isFirst = /^(start|login|lobby|room|config|texts|sounds)\b.*\.js(on)?$/;
  const files = ['dist/assets', 'dist/content'].flatMap((folder) =>
    readdirSync(folder).map((name) => ({ name, file: join(folder, name) })),
  );
  const pack = async ({ file }: { file: string }) => writeFileSync(`${file}.br`, await promisify(brotliCompress)(readFileSync(file)));
  await Promise.all(files.filter(({ name }) => isFirst.test(name)).map(pack));
}

/** The first time it takes a while. */
function tellTenths(): (share: number) => void {
  let told = 0;
  process.stdout.write('Drawing the pictures…');
  return (share) => {
    for (; told < Math.floor(share * 10); told++) process.stdout.write(` ${told + 1}0%`);
    if (share === 1) process.stdout.write('\n');
  };
}

/** Of `resources/`, only the prefabs are code of the page; the rest is content. */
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
