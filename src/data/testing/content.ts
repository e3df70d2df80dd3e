import { readdirSync, readFileSync } from 'node:fs';
import { assets } from '#engine/assets/Assets';
import { ConfigTables } from '../ConfigTables';

const resources = new URL('../../../resources/', import.meta.url);
const folders = ['config0', 'config', 'config2'] as const;

/** The tables of a folder, as they stand in the resources. */
export function readTables(folder: (typeof folders)[number]): Record<string, unknown[]> {
  const files = readdirSync(new URL(folder, resources));
  return Object.fromEntries(files.map((file) => [file.replace('.json', ''), readJson(`${folder}/${file}`) as unknown[]]));
}

/** The texts of one language, by their place in a row: 0 simplified Chinese, 1 traditional, 2 English, 3 Indonesian. */
export function readTexts(language: 0 | 1 | 2 | 3): Record<string, string> {
  const rows = readdirSync(new URL('texts', resources)).flatMap((file) =>
    Object.entries(readJson(`texts/${file}`) as Record<string, string[]>),
  );
  return Object.fromEntries(rows.map(([key, texts]) => [key, texts[language] ?? '']));
}

/** Loads the game's own tables, and lets the loader find its texts, without a build. */
export async function loadTables(): Promise<void> {
  useTablesAndTexts();
  await Promise.all(folders.map((folder) => new Promise<void>((loaded) => ConfigTables.load(folder, loaded))));
}

/** Lets the loader find the game's tables and texts. */
export function useTablesAndTexts(): void {
  const tables = Object.fromEntries(folders.map((folder) => [folder, folder]));
  const texts = { zh_CN: '0', zh_TW: '1', en: '2', id: '3' };
  const json = async (file: string) => (file in tables ? readTables(file as 'config') : readTexts(Number(file) as 0));
  const none = () => Promise.reject(new Error('not in a test'));
  assets.setup({ atlases: {}, skeletons: {}, fonts: {}, tables, texts, sounds: '' }, { json, picture: none, prefab: none });
}

function readJson(path: string): unknown {
  return JSON.parse(readFileSync(new URL(path, resources), 'utf8'));
}
