import { readdirSync, readFileSync } from 'node:fs';
import type { TextKey } from '../.cache/names';

/** In the order in which a row of texts has them. */
export const languages = ['zh_CN', 'zh_TW', 'en', 'id'] as const;
export type Language = (typeof languages)[number];

const folder = new URL('../resources/texts/', import.meta.url);
let rows: Map<string, string[]> | undefined;

/** The game's text of that key. One that is no key stands for itself. */
export function textOf(key: TextKey | '', language: Language): string {
  return read().get(key)?.[languages.indexOf(language)] ?? key;
}

/** Pages show something else in its place. */
export const isTextKey = (text: string): boolean => read().has(text);

function read(): Map<string, string[]> {
  rows ??= new Map(readdirSync(folder).flatMap((file) => Object.entries(JSON.parse(readFileSync(new URL(file, folder), 'utf8')))));
  return rows;
}
