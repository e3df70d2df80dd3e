import type { PriceRow } from '#rules/Tables';
import type { Language } from '../../texts';

/** Writes a price as the game does in that language. */
export function priceIn({ Pay, Mpay, IPay }: PriceRow, language: Language): string {
  if (language === 'en') return `$ ${Mpay}`;
  return language === 'id' ? `IDR ${IPay}` : `￥ ${Pay / 10}`;
}
