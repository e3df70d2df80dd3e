/*
 * Checks that the translations of the text files agree with each other, taking the first column,
 * simplified Chinese, as what identifies a thing. All files are merged into one record of rows
 * when the module loads, and both tests search these rows, once for English and once for
 * Indonesian. They collect mismatches as readable lines and expect none, so that a failure shows
 * the texts concerned.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { table } from './tables';
import { languages } from './texts';

/** Names that are shortened where there is little room, for example below the buttons beside the sea. */
const shortened = new Set(['玄武', '章鱼传说', '龙神传说', '鱼券', '龙女积分', '财神积分', '财神基金', '魔鬼鱼', '虎啸金轮']);

const folder = new URL('../resources/texts/', import.meta.url);
const texts: Record<string, string[]> = Object.assign(
  {},
  ...readdirSync(folder).map((file) => JSON.parse(readFileSync(new URL(file, folder), 'utf8'))),
);
const rows = Object.entries(texts);
/** Removes everything that doesn't make it another name: the number, the owner, and how it is written. */
const plain = (text = '') =>
  text
    .replace(/<[^>]*>/g, '')
    .replace(/'?s\b/g, '')
    .trim()
    .toLowerCase();

test.each(['en', 'id'] as const)('things with the same name in Chinese have the same name in %s', (language) => {
  const column = languages.indexOf(language);
  const names = new Map<string, string>();
  const others = rows.flatMap(([key, row]) => {
    const [name = ''] = row;
    // The first row with a Chinese name sets the translation for later ones. They are compared
    // after `plain`, so “Shark's” and “Sharks” agree, as both become “shark”.
    const known = names.get(name) ?? row[column] ?? '';
    names.set(name, known);
    return shortened.has(name) || plain(known) === plain(row[column]) ? [] : [`${name}, ${key}: ${row[column]}, not ${known}`];
  });
  expect(others).toEqual([]);
});

test.each(['en', 'id'] as const)('texts about a fish call it by its name in %s', (language) => {
  const column = languages.indexOf(language);
  const fish = [...new Set([...table('CfgFish').map(({ fishName }) => fishName), 'side_qilin'])]
    .flatMap((key) => (texts[key] ? [texts[key]] : []))
    .filter(([name = '']) => (name.length > 2 || name === '麒麟') && !shortened.has(name));
  // `others` lacks the Chinese column, hence `column - 1`: English is column 2 of a row, but
  // `others[1]`.
  const strangers = fish.flatMap(([name = '', ...others]) =>
    rows
      .filter(([, row]) => row[0]?.includes(name) && !plain(row[column]).includes(plain(others[column - 1])))
      .map(([key, row]) => `${name}, ${key}: ${row[column]}`),
  );
  expect(strangers).toEqual([]);
});
