import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { languages } from '../../server/texts';
import { ContentError, problemsOf } from './ContentError';
import { readJson } from './readJson';
import type { Builder } from './Unit';

/** Makes one file for each language from the rows, which have the texts of all languages side by side. */
export const buildTexts: Builder = async ({ path, files }, { root, write }) => {
  const tables = languages.map((): Record<string, string> => ({}));
  const problems: string[] = [];
  const owners = new Map<string, string>();
  for (const file of files) {
    try {
      const rows = Object.entries(readJson(join(root, file)) as object);
      for (const key of keysOf(readFileSync(join(root, file), 'utf8'))) {
        const owner = owners.get(key);
        if (owner) problems.push(`${file}: "${key}" is also in ${owner === file ? 'another row' : owner}`);
        owners.set(key, file);
      }
      for (const [key, row] of rows) {
        const problem = rowProblem(row);
        if (problem) problems.push(`${file}: "${key}": ${problem}`);
        else for (const [i, text] of (row as string[]).entries()) (tables[i] as Record<string, string>)[key] = text;
      }
    } catch (error) {
      problems.push(...problemsOf(error, file));
    }
  }
  if (problems.length > 0) throw new ContentError(problems);
  return Object.fromEntries(languages.map((language, i) => [language, write(`${path}/${language}.json`, JSON.stringify(tables[i]))]));
};

/** All keys in the file. The JSON parser would hide a key that is there twice. */
function keysOf(text: string): string[] {
  return Array.from(text.matchAll(/("(?:[^"\\]|\\.)*")(\s*:)?/g))
    .filter(([, , colon]) => colon)
    .map(([, key]) => JSON.parse(key as string));
}

function rowProblem(row: unknown): string | undefined {
  if (!Array.isArray(row) || row.length > languages.length || row.some((text) => typeof text !== 'string')) {
    return `is not a row of ${languages.length} texts`;
  }
  // A text that is empty in all languages is meant to be empty.
  const missing = languages.filter((_, i) => !row[i]);
  if (row.length < languages.length || (missing.length > 0 && row.some(Boolean))) {
    return `no text in the language ${missing.join(', ')}`;
  }
  const [first, ...others] = row.map(marksOf);
  const odd = others.findIndex((marks) => marks !== first);
  if (odd < 0) return undefined;
  return `${languages[0]} has ${first || 'no placeholder'}, ${languages[odd + 1]} has ${others[odd] || 'none'}`;
}

/** The placeholders and tags of a text, sorted. They must be the same in every translation. */
function marksOf(text: string): string {
  const marks = text.match(/\{[a-j]\}|%[sd](?![a-z])|<\/?(?:color|c|outline|size|img)\b[^>]*>/g) ?? [];
  return marks
    .map((mark) => mark.replace('</c>', '</color>'))
    .sort()
    .join(' ');
}
