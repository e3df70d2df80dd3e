import { basename, join } from 'node:path';
import { forAll } from './ContentError';
import { readJson } from './readJson';
import type { Builder } from './Unit';

/** Puts all tables of one folder into one file. */
export const buildTables: Builder = async ({ path, files }, { root, write }) => {
  const tables = await forAll(files, String, (file) => {
    const rows = readJson(join(root, file));
    if (!Array.isArray(rows)) throw new Error('must be a list of rows');
    return [basename(file, '.json'), rows];
  });
  return { [path]: write(`${path}.json`, JSON.stringify(Object.fromEntries(tables))) };
};

/** Puts all recipes of sounds into one file, by their paths. */
export const buildSounds: Builder = async ({ path, files }, { root, pool, write }) => {
  const sounds = await forAll(files, String, async (file) => [
    file.slice('resources/'.length, -'.sound.ts'.length),
    await pool.load(join(root, file)),
  ]);
  return { [path]: write(`${path}.json`, JSON.stringify(Object.fromEntries(sounds))) };
};
