import { i18nMgr } from './i18nMgr';

/** Returns the address of a page in the player's language. The page itself contains all languages. */
export const inLanguage = (page: string): string => `${page}#${i18nMgr.getLanguage()}`;
