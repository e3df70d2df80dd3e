import type { Language } from '../texts';
import { type Account, kept } from './Account';

/** As the login names them, from 1 on. */
const codes: readonly Language[] = ['zh_CN', 'en', 'id', 'zh_TW'];

const spoken = kept('language', () => ({ code: 0 }));

/** For the login: players of an unknown one keep theirs. */
export function speak(account: Account, code = 0): void {
  if (codes[code - 1]) spoken(account).code = code;
}

/** What the player reads, wherever no page says it. */
export const languageOf = (account: Account): Language => codes[spoken(account).code - 1] ?? 'en';
