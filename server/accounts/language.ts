import type { Language } from '../texts';
import { type Account, kept } from './Account';

/** The languages, in the order of their codes in the login, which start at 1. */
const codes: readonly Language[] = ['zh_CN', 'en', 'id', 'zh_TW'];

const spoken = kept('language', () => ({ code: 0 }));

/** Notes the language that a login has named. If it is unknown, the account keeps its last one. */
export function speak(account: Account, code = 0): void {
  if (codes[code - 1]) spoken(account).code = code;
}

/** The player's language, for texts that the server itself writes. */
export const languageOf = (account: Account): Language => codes[spoken(account).code - 1] ?? 'en';
