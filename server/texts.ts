import { readdirSync, readFileSync } from 'node:fs';
import type { TextKey } from '#cache/names';

/** In the order of the columns of each text. */
export const languages = ['zh_CN', 'zh_TW', 'en', 'id'] as const;
export type Language = (typeof languages)[number];

const folder = new URL('../resources/texts/', import.meta.url);
let rows: Map<string, string[]> | undefined;

/** The text with that key. A text that isn't a key is returned as it is. */
export function textOf(key: TextKey | '', language: Language): string {
  return read().get(key)?.[languages.indexOf(language)] ?? key;
}

/** Whether clients would replace this text by another one, because it is a key. */
export const isTextKey = (text: string): boolean => read().has(text);

function read(): Map<string, string[]> {
  rows ??= new Map(readdirSync(folder).flatMap((file) => Object.entries(JSON.parse(readFileSync(new URL(file, folder), 'utf8')))));
  return rows;
}
