import { i18nMgr } from '#i18n/i18nMgr';
import { UserConfigData } from './UserConfigData';

/** The channel's settings for the season's event. Its texts are keys. */
type SeasonEvent = readonly [
  theme?: number,
  picture?: number,
  cannon?: number,
  wing?: number,
  currency?: string,
  about?: string,
  name?: string,
  shop?: string,
];

export const seasonEvent = (): SeasonEvent => UserConfigData.getControllerList('CurrencyActivityRes') as unknown as SeasonEvent;

/** A text with places for the event's currency and name, which are filled in here. */
export function seasonText(key: string): string {
  const [, , , , currency = '', , name = ''] = seasonEvent();
  const texts: Record<string, string> = { 's1%': currency, 's3%': name };
  return i18nMgr._getLabel(key).replace(/s[13]%/g, (mark) => i18nMgr._getLabel(texts[mark] ?? mark));
}
