import { i18nMgr } from './i18nMgr';

/** A web page that stands in all languages, at the player's. */
export const inLanguage = (page: string): string => `${page}#${i18nMgr.getLanguage()}`;
