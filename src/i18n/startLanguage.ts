import { host } from '#engine/host/Host';
import { report } from '#engine/report';
import { G } from '#GameUtils/G';
import { LS } from '#GameUtils/LS';
import { i18nMgr, type LanguageCode } from './i18nMgr';

/** The language at the start: the one that the player has chosen, otherwise the device's if a native app tells it, otherwise English. */
export function startLanguage(): LanguageCode {
  const chosen = LS.get(G.defaule_language);
  return i18nMgr.getLangList().find((code) => code === chosen) ?? deviceLanguage() ?? 'en';
}

/** The device's language, as a native app tells it. Null in a browser. */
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
