import type { Clock } from '../../../Clock';
import { calendarOf, inTurn } from '../../../calendar';
import { stepsOf } from '../awards';

/** The season's event, by the theme of its pages: the picture of its currency, and its texts. */
const themes = { summer: 1, autumn: 2, winter: 3, spring: 4 } as const;

const byQuarter = ['winter', 'spring', 'summer', 'autumn'] as const;

/** The first cannon and the first wings in the shop's table, where those of the four themes stand before others; and what is always sold. */
const [cannons, wings, always] = [101, 111, [121, 122, 123, 124, 125, 201, 202, 203, 204, 205, 206, 207, 208]] as const;

/** Which of them are to be won, event by event: each season sees its own, and half a year all others. */
const own = 0;
const places = [own, 5, 6, own, 7, 8];

/** As clients read it from their channel. An event keeps the theme that it has begun with, also into the next season. */
export const seasonTheme = (clock: Clock) => themeAt(beginOf(clock));

/** The goods of the season's shop, by their numbers. */
export const seasonGoods = (clock: Clock): number[] => [...looksAt(beginOf(clock)), ...always];

function beginOf(clock: Clock): number {
  const { start } = calendarOf(clock).current('seasonShop') ?? {};
  return start ? start * 1000 : clock.now();
}

/** That of an event which begins then. */
export function themeAt(now: number): (number | string)[] {
  const name = nameAt(now);
  const [cannon = 0, wing = 0] = looksAt(now).map((good) => stepsOf('seasonShop').find(({ Id }) => Id === good)?.Award[0]?.[0]);
  const number = themes[name];
  return [number, number, cannon, wing, `carnival_${name}_token`, `carnival_${name}_about`, `carnival_${name}`, `carnival_${name}_shop`];
}

const nameAt = (now: number) => byQuarter[Math.floor(((new Date(now).getMonth() + 1) % 12) / 3)] ?? 'summer';

/** Its cannon and its wings, by their numbers in the shop. */
function looksAt(now: number): number[] {
  const place = (inTurn(places, now) || themes[nameAt(now)]) - 1;
  return [cannons + place, wings + place];
}
