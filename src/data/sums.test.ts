/*
 * Compares prices and part payments of 50 yuan in three languages, then restores Chinese, since
 * the language is shared state.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { moneyText, paidText } from './sums';
import { speak, useTablesAndTexts } from './testing/content';

beforeAll(useTablesAndTexts);
afterAll(() => speak('zh_CN'));

// In English 49 yuan are 8.17 and 50 are 8.33; both round to 8, so the unfinished part is held at
// 7.
test.each([
  ['zh_CN', '￥ 50', '49/50', '50/50'],
  ['en', '$ 8', '7/8', '8/8'],
  ['id', 'IDR 125K', '122K/125K', '125K/125K'],
] as const)(
  'in the language %s, sums look like prices, and a paid part equals the whole only when all is paid',
  async (language, sum, almost, all) => {
    await speak(language);
    expect([moneyText(50), paidText(49, 50), paidText(50, 50)]).toEqual([sum, almost, all]);
  },
);
