import { GreatFish } from '#rules/GreatFish';
import type { Swimmer } from '../balance/Tides';
import type { Kind } from '../balance/tables';

/** Swelling kinds, once for each of their worths: the odds know each range of worths. */
const worths = new Map<string, Kind>();

/** A fish, and the bullets that it has taken. */
interface Target {
  readonly swimmer: Swimmer;
  readonly hits: number;
}

/** It devours bullets, and is worth more for each. */
export const swells = ({ swimmer: { kind } }: Target) => kind.kind === GreatFish.LuckyDuck || kind.kind === GreatFish.DevouringChest;

/** What a bullet plays for that has met the fish. Some are worth one more with every hit that they have taken, and so rarer to catch; some tell on a sign what they are worth. */
export function kindNow(fish: Target): Kind {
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
