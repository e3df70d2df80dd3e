import type { TextKey } from '#cache/names';
import type { Clock } from '../../../Clock';
import { calendarOf, inTurn } from '../../../calendar';
import { stepsOf } from '../awards';

/** The themes of the season's event: the number of the picture for its currency, and its texts. */
const themes = {
  summer: { number: 1, texts: ['carnival_summer_token', 'carnival_summer_about', 'carnival_summer', 'carnival_summer_shop'] },
  autumn: { number: 2, texts: ['carnival_autumn_token', 'carnival_autumn_about', 'carnival_autumn', 'carnival_autumn_shop'] },
  winter: { number: 3, texts: ['carnival_winter_token', 'carnival_winter_about', 'carnival_winter', 'carnival_winter_shop'] },
  spring: { number: 4, texts: ['carnival_spring_token', 'carnival_spring_about', 'carnival_spring', 'carnival_spring_shop'] },
} as const satisfies Record<string, { number: number; texts: readonly TextKey[] }>;

const byQuarter = ['winter', 'spring', 'summer', 'autumn'] as const;

/**
 * The first cannon and the first wings in the shop's table, where those of the four themes come before the others, and the goods that are
 * always sold.
 */
const [cannons, wings, always] = [101, 111, [121, 122, 123, 124, 125, 201, 202, 203, 204, 205, 206, 207, 208]] as const;

/**
 * Which cannon and wings are sold, from one event to the next. `own` are those of the season, and the others all come within half a year.
 */
const own = 0;
const places = [own, 5, 6, own, 7, 8];

/**
 * The theme of the current event, as clients read it from their channel. An event keeps the theme with which it has begun, even when the
 * next season begins.
 */
export const seasonTheme = (clock: Clock) => themeAt(beginOf(clock));

/** The numbers of the goods in the season's shop. */
export const seasonGoods = (clock: Clock): number[] => [...looksAt(beginOf(clock)), ...always];

function beginOf(clock: Clock): number {
  const { start } = calendarOf(clock).current('seasonShop') ?? {};
  return start ? start * 1000 : clock.now();
}

type Theme = readonly [
  theme: number,
  picture: number,
  cannon: number,
  wing: number,
  currency: TextKey,
  about: TextKey,
  name: TextKey,
  shop: TextKey,
];

/** The theme of an event that begins at that time. */
export function themeAt(now: number): Theme {
  const { number, texts } = themes[nameAt(now)];
  const [cannon = 0, wing = 0] = looksAt(now).map((good) => stepsOf('seasonShop').find(({ Id }) => Id === good)?.Award[0]?.[0]);
  return [number, number, cannon, wing, ...texts];
}

const nameAt = (now: number) => byQuarter[Math.floor(((new Date(now).getMonth() + 1) % 12) / 3)] ?? 'summer';

/** The cannon and wings of an event that begins at that time, by their numbers in the shop. */
function looksAt(now: number): number[] {
  const place = (inTurn(places, now) || themes[nameAt(now)].number) - 1;
  return [cannons + place, wings + place];
}
