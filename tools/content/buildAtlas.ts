/*
 * Merges the pictures of SVG files and of modules that export several into one map by name, and
 * has `drawAtlas` turn the map into pages and frames. Files are read concurrently but merged in
 * the order of `files`, so the file named as the first owner of a duplicate doesn't depend on
 * timing. Problems from reading, merging and drawing gather in one list, which is thrown at the
 * end.
 */
import { readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { ContentError, problemsOf } from './ContentError';
import { drawAtlas, type PictureSource } from './drawAtlas';
import type { Builder, Tools } from './Unit';

/** Builds an atlas from the pictures of one folder. */
export const buildAtlas: Builder = async (unit, tools) => {
  const { path, files } = unit;
  const pictures = new Map<string, PictureSource>();
  const problems: string[] = [];
  // A file that fails leaves undefined in its place, so the indexes still match `files`.
  const sources = await Promise.all(
    files.map((file) => read(file, tools).catch((error) => void problems.push(...problemsOf(error, file)))),
  );
  sources.forEach((found, i) => {
    const source = files[i] as string;
    for (const [name, svg] of Object.entries(found ?? {})) {
      const other = pictures.get(name);
      if (other) problems.push(`${source}: picture "${name}" is also in ${other.source}`);
      else pictures.set(name, { svg, source });
    }
  });
  // Drawing goes ahead after earlier problems, so that faulty pictures are reported in the same
  // run.
  const drawn = await drawAtlas(unit, pictures, tools).catch((error) => void problems.push(...problemsOf(error, path)));
  if (!drawn || problems.length > 0) throw new ContentError(problems);
  return { [path]: tools.write(`${path}.json`, JSON.stringify(drawn.atlas)) };
};

async function read(file: string, { root, pool }: Tools): Promise<Record<string, string>> {
  // Since the function is async, an error from `readFileSync` becomes a rejection, which the
  // caller's `catch` needs.
  if (file.endsWith('.svg')) return { [basename(file, '.svg')]: readFileSync(join(root, file), 'utf8') };
  return picturesOf(await pool.load(join(root, file)));
}

/** Checks that a module exports an object with the SVG text of each picture by its name. */
export function picturesOf(value: unknown): Record<string, string> {
  if (typeof value !== 'object' || value === null) throw new Error('must export an object with the SVG text of each picture by its name');
  for (const [name, svg] of Object.entries(value)) {
    if (typeof svg !== 'string') throw new Error(`picture "${name}" must be an SVG text`);
  }
  return value as Record<string, string>;
}
