/*
 * Checks the reactions to sample error codes, and that their texts exist in English.
 */
import { expect, test } from 'vitest';
import { ErrorCodeType } from '#proto/ErrorCodeType';
import { readTexts } from '#rules/testing/content';
import { Ln } from './Ln';

test.each([
  [13, { desc: 'server_6', socket: false, extra: 1 }],
  [24, { desc: 'server_17' }],
  [71, { desc: '账号存在违规行为，已被系统永久封禁', socket: false }],
  [500, undefined],
])('the error %d has the right reaction', (code, entry) => {
  expect(Ln.getErrorCode(code)).toEqual(entry);
});

test('players read in their own language why something was refused', () => {
  const english = readTexts(2);
  const refusals = Object.values(ErrorCodeType).map((code) => Ln.getErrorCode(Number(code))?.desc);
  // Codes without an entry give undefined and are skipped. Where the key is a Chinese sentence, it
  // needs an English text too.
  expect(refusals.filter((text) => text && !english[text])).toEqual([]);
});
