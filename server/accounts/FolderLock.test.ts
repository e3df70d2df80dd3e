/*
 * The lock names a running process, the parent of this one, so only the age of the file decides.
 * It counts in both directions: 30 minutes are 1,800,000 milliseconds, far beyond the 60,000
 * allowed.
 */
import { utimesSync, writeFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { temporaryFolder } from '../testing/startTestServer';
import { FolderLock } from './FolderLock';

test.each([
  [0, true],
  [-30, false],
  [30, false],
])('a lock that was renewed %i minutes from now, with the number of a running process, is respected: %s', (minutes, isRespected) => {
  const folder = temporaryFolder();
  const file = `${folder}/lock`;
  writeFileSync(file, `${process.ppid}`);
  const renewed = new Date(Date.now() + minutes * 60_000);
  utimesSync(file, renewed, renewed);
  const take = () => new FolderLock(folder).release();
  if (isRespected) expect(take).toThrow('in use by another running server');
  else expect(take).not.toThrow();
});
