/*
 * Asks a shelf on a real temporary folder for results and checks which ones had to be made. The
 * helper records each source whose maker ran, then tidies. Every new shelf on the same folder acts
 * like a later run, since only the files connect them.
 */
import { mkdtempSync, readdirSync, rmSync, utimesSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { Shelf } from './Shelf';

let folder: string;
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'shelf-'));
});
afterEach(() => rmSync(folder, { recursive: true, force: true }));

/** Asks the shelf for results of 1,000 bytes each, and returns those that had to be made. */
async function made(shelf: Shelf, ...sources: string[]) {
  const made: string[] = [];
  for (const source of sources) {
    const work = await shelf.keep(source, async () => {
      made.push(source);
      return { source, data: Buffer.alloc(1000) };
    });
    expect(work.source).toBe(source);
  }
  shelf.tidy();
  return made;
}

test("a result is made only once, unless the code has changed or the result's file is damaged", async () => {
  expect(await made(new Shelf(folder, 'code'), 'a', 'b', 'a')).toEqual(['a', 'b']);
  expect(await made(new Shelf(folder, 'code'), 'a', 'b')).toEqual([]);
  expect(await made(new Shelf(folder, 'other code'), 'a')).toEqual(['a']);
  // A lone `x` can't be deserialized, so `keep` makes the result again.
  for (const file of readdirSync(folder)) writeFileSync(join(folder, file), 'x');
  expect(await made(new Shelf(folder, 'code'), 'a')).toEqual(['a']);
});

test('when the folder is full, the results that were used longest ago are deleted', async () => {
  const shelf = () => new Shelf(folder, '', 2500);
  await made(shelf(), 'a', 'b');
  // Both files now look old, but reading `a` renews its time. `a` and `c` take a little over 2,000
  // bytes, so `b`, sorted last, exceeds 2,500 and goes.
  for (const file of readdirSync(folder)) utimesSync(join(folder, file), 1, 1);
  expect(await made(shelf(), 'a', 'c')).toEqual(['c']);
  expect(await made(shelf(), 'a', 'c', 'b')).toEqual(['b']);
});

test('if the folder cannot be written, every result is still made', async () => {
  // No folder can be made below a plain file, so `put` gives up quietly and `tidy` returns before
  // it would list the folder.
  writeFileSync(join(folder, 'file'), '');
  expect(await made(new Shelf(join(folder, 'file'), ''), 'a', 'a')).toEqual(['a', 'a']);
});
