import { host } from '#engine/host/Host';
import { report } from '#engine/report';
import { G } from '#GameUtils/G';
import { LS } from '#GameUtils/LS';
import { i18nMgr, type LanguageCode } from './i18nMgr';

/** The language of the first texts: the player's choice, else the device's where a native shell tells it, else English. */
export function startLanguage(): LanguageCode {
  const chosen = LS.get(G.defaule_language);
  return i18nMgr.getLangList().find((code) => code === chosen) ?? deviceLanguage() ?? 'en';
}

/** What a native shell tells; null where there is none. */
export function deviceLanguage(): LanguageCode | null {
  const answer = host.native?.call('onGetSysLanguage');
  if (!answer) return null;
  try {
    const { lan, country } = JSON.parse(answer) as { lan?: string; country?: string };
    if (lan === 'zh') return country === 'TW' ? 'zh_TW' : 'zh_CN';
    return lan === 'id' ? 'id' : 'en';
  } catch (error) {
    report(error, "the device's language");
    return null;
  }
}
