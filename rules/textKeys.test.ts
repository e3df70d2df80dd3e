/*
 * Gathers the prefixes of text keys that end in digits, then lists the source files where a
 * template literal puts a value right after such a prefix. Any file in that list fails the test.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';

const read = (folder: string, ending: RegExp) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => ending.test(file))
    .map((file) => [`${folder}/${file}`, readFileSync(`${folder}/${file}`, 'utf8')] as const);

test('keys of texts are written out, so that a search finds them and the compiler knows them', () => {
  const keys = read('resources/texts', /\.json$/).flatMap(([, texts]) => Object.keys(JSON.parse(texts)));
  // `winter_pack1` gives `winter_pack`; a key without final digits gives nothing.
  const numbered = new Set(keys.flatMap((key) => /^(\D+)\d+$/.exec(key)?.[1] ?? []));
  // Lines of news go by their numbers in the server's messages.
  numbered.delete('server_');
  const reckoned = new RegExp(`\`(${[...numbered].join('|')})\\$\\{`);
  const sources = ['src', 'server', 'rules', 'resources'].flatMap((folder) => read(folder, /^(?!.*\.(art|skeleton|sound)\.).*\.tsx?$/));
  expect(sources.flatMap(([file, text]) => (reckoned.test(text) ? [file] : []))).toEqual([]);
});
