import { createHash, randomUUID } from 'node:crypto';
import { mkdir, readdir, readFile, rename, writeFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import type { Schema } from '../../proto/codec';

const sources = fileURLToPath(new URL('../../proto/bodies/', import.meta.url));
const cache = fileURLToPath(new URL('../../.cache/proto/', import.meta.url));

/**
 * Makes `.cache/proto/schema`, the module whose types are the messages' bodies and whose value is their schema, and returns the schema.
 * It costs next to nothing while the `.proto` files and this folder are unchanged. Several processes may do it at once.
 */
export async function buildProto(): Promise<Schema> {
  const files = (await readdir(sources)).filter((file) => file.endsWith('.proto')).sort();
  const texts = await Promise.all(files.map((file) => readFile(sources + file, 'utf8')));
  const builder = await Promise.all(['build.ts', 'compile.ts'].map((file) => readFile(new URL(file, import.meta.url), 'utf8')));
  const state = createHash('sha256')
    .update(JSON.stringify([builder, files, texts]))
    .digest('hex');

  const built = await readFile(`${cache}schema.json`, 'utf8').then(JSON.parse, () => undefined);
  if (built?.state === state) return built.schema;

  const { compile } = await import('./compile');
  const { schema, types } = compile(Object.fromEntries(files.map((file, place) => [file, texts[place] ?? ''])));
  const head = "import type { Schema } from '../../proto/codec';\n\ndeclare const schema: Schema;\nexport default schema;\n\n";
  await mkdir(cache, { recursive: true });
  await write('schema.d.ts', head + types);
  await write('schema.js', `export default JSON.parse(${JSON.stringify(JSON.stringify(schema))});\n`);
  await write('schema.json', JSON.stringify({ state, schema }));
  return schema;
}

/** Whole or not at all, so that no other process reads half a file. */
async function write(name: string, text: string): Promise<void> {
  const draft = `${cache}${name}.${randomUUID()}`;
  await writeFile(draft, text);
  await rename(draft, cache + name);
}

if (process.argv[1] === fileURLToPath(import.meta.url)) await buildProto();
