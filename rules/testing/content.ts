import { readdirSync, readFileSync } from 'node:fs';

const resources = new URL('../../resources/', import.meta.url);
export const folders = ['config0', 'config', 'config2'] as const;

/** The tables of a folder, read from the resources. */
export function readTables(folder: (typeof folders)[number]): Record<string, unknown[]> {
  const files = readdirSync(new URL(folder, resources));
  return Object.fromEntries(files.map((file) => [file.replace('.json', ''), readJson(`${folder}/${file}`) as unknown[]]));
}

/** The texts of one language. 0 is simplified Chinese, 1 traditional Chinese, 2 English, 3 Indonesian. */
export function readTexts(language: 0 | 1 | 2 | 3): Record<string, string> {
  const rows = readdirSync(new URL('texts', resources)).flatMap((file) =>
    Object.entries(readJson(`texts/${file}`) as Record<string, string[]>),
  );
  return Object.fromEntries(rows.map(([key, texts]) => [key, texts[language] ?? '']));
}

function readJson(path: string): unknown {
  return JSON.parse(readFileSync(new URL(path, resources), 'utf8'));
}
