import { readdirSync, readFileSync } from 'node:fs';
import type { TextKey } from '../.cache/names';

/** In the order in which a row of texts has them. */
export const languages = ['zh_CN', 'zh_TW', 'en', 'id'] as const;
export type Language = (typeof languages)[number];

const folder = new URL('../resources/texts/', import.meta.url);
let rows: Record<string, string[]> | undefined;

/** The game's text of that key. One that is no key stands for itself. */
export function textOf(key: TextKey | '', language: Language): string {
  rows ??= Object.assign({}, ...readdirSync(folder).map((file) => JSON.parse(readFileSync(new URL(file, folder), 'utf8'))));
  return rows?.[key]?.[languages.indexOf(language)] ?? key;
}
