import type { PriceRow } from '#rules/Tables';
import type { Language } from '../../texts';

/** A price as the game says it to players of that language. */
export function priceIn({ Pay, Mpay, IPay }: PriceRow, language: Language): string {
  if (language === 'en') return `$ ${Mpay}`;
  return language === 'id' ? `IDR ${IPay}` : `￥ ${Pay / 10}`;
}
