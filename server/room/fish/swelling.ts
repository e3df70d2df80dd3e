import { GreatFish } from '#rules/GreatFish';
import type { Kind } from '../balance/tables';
import type { Table } from '../Table';
import type { Fish } from './Fish';

/** It devours bullets. */

/** Swelling kinds, once for each of their worths: the odds know each range of worths. */
const worths = new Map<string, Kind>();

export const swells = ({ swimmer: { kind } }: Fish) => kind.kind === GreatFish.LuckyDuck || kind.kind === GreatFish.DevouringChest;

/** What a bullet plays for that has met the fish. Some are worth one more with every hit that they have taken, and so rarer to catch; some tell on a sign what they are worth. */
export function kindNow(fish: Fish): Kind {
  const { kind, signed } = fish.swimmer;
  if (signed) return signed;
  if (!swells(fish)) return kind;
  const [least, most] = kind.worth;
  const worth = Math.min(least + fish.hits, most);
  const key = `${kind.kind} ${worth}`;
  const now = worths.get(key) ?? { ...kind, worth: [worth, worth] };
  worths.set(key, now);
  return now;
}

/** It has taken another hit. The chest tells each player what it would pay them. */
export function tellWorth(table: Table, fish: Fish): void {
  const [Times] = kindNow(fish).worth;
  const { kind } = fish.swimmer;
  if (kind.kind === GreatFish.LuckyDuck) table.tell('SwellFishTimesResp', { Times, MaxTimes: kind.worth[1] });
  else for (const seat of table.seats.values()) seat.send('Boxscore', { FishScore: Times * seat.multiple });
}
