import { afterEach, expect, test } from 'vitest';
import { i18nMgr } from '#i18n/i18nMgr';
import { moneyText, paidText } from './sums';

afterEach(() => i18nMgr.setLanguage('zh_CN'));

test.each([
  ['zh_CN', '￥ 50', '49/50', '50/50'],
  ['en', '$ 8', '7/8', '8/8'],
  ['id', 'IDR 125K', '122K/125K', '125K/125K'],
] as const)('in %s sums are told as prices are, and are full only when all is paid', (language, sum, almost, all) => {
  i18nMgr.setLanguage(language);
  expect([moneyText(50), paidText(49, 50), paidText(50, 50)]).toEqual([sum, almost, all]);
});
