import type { Clock } from '../../../Clock';
import { calendarOf } from '../calendar';

/** The season's event, by the theme of its pages: the picture of its currency, a cannon and wings to win, and its texts. */
const themes = {
  summer: { number: 1, cannon: 10227, wing: 10314 },
  autumn: { number: 2, cannon: 10253, wing: 10309 },
  winter: { number: 3, cannon: 10220, wing: 10317 },
  spring: { number: 4, cannon: 10226, wing: 10335 },
} as const;

const byQuarter = ['winter', 'spring', 'summer', 'autumn'] as const;

/** As clients read it from their channel. An event keeps the theme that it has begun with, also into the next season. */
export const seasonTheme = (clock: Clock) => {
  const { start } = calendarOf(clock).current('seasonShop') ?? {};
  return themeAt(start ? start * 1000 : clock.now());
};

/** That of an event which begins then. */
export function themeAt(now: number): (number | string)[] {
  const name = byQuarter[Math.floor(((new Date(now).getMonth() + 1) % 12) / 3)] ?? 'summer';
  const { number, cannon, wing } = themes[name];
  return [number, number, cannon, wing, `carnival_${name}_token`, `carnival_${name}_about`, `carnival_${name}`, `carnival_${name}_shop`];
}

/** The season's cannon and wings, each the first of a row in the shop's table, and what is sold in every season. */
const [cannons, wings, always] = [101, 111, [121, 122, 123, 124, 125, 201, 202, 203, 204, 205, 206, 207, 208]] as const;

/** The goods of the season's shop, by their numbers. */
export function seasonGoods(clock: Clock): number[] {
  const place = Number(seasonTheme(clock)[0]) - 1;
  return [cannons + place, wings + place, ...always];
}
