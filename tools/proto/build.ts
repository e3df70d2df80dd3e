import { createHash } from 'node:crypto';
import { readdir, readFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import type { Schema } from '#proto/codec';
import { writeWhole } from '../writeWhole';

const sources = fileURLToPath(new URL('../../proto/bodies/', import.meta.url));
const cache = fileURLToPath(new URL('../../.cache/proto/', import.meta.url));

/**
 * Writes the module `.cache/proto/schema`, which contains the schema of all message bodies and their types, and returns the schema. While
 * the `.proto` files and this folder are unchanged, that takes hardly any time. Several processes may call this at the same time.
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
  const head = "import type { Schema } from '#proto/codec';\n\ndeclare const schema: Schema;\nexport default schema;\n\n";
  await writeWhole(`${cache}schema.d.ts`, head + types);
  await writeWhole(`${cache}schema.js`, `export default JSON.parse(${JSON.stringify(JSON.stringify(schema))});\n`);
  await writeWhole(`${cache}schema.json`, JSON.stringify({ state, schema }));
  return schema;
}
