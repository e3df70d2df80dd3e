import { GreatFish } from '#rules/GreatFish';
import type { Swimmer } from '../balance/Tides';
import type { Kind } from '../balance/tables';

/** A copy of each swelling kind for each of its worths, because `Odds` remembers what it has computed for a range of worths. */
const worths = new Map<string, Kind>();

/** A fish, and the bullets that it has taken. */
interface Target {
  readonly swimmer: Swimmer;
  readonly hits: number;
}

/** Whether the fish is worth more with every bullet that hits it. */
export const swells = ({ swimmer: { kind } }: Target) => kind.kind === GreatFish.LuckyDuck || kind.kind === GreatFish.DevouringChest;

/**
 * What can be won with a bullet that hits this fish now. Swelling kinds are worth one more with each hit, and so are harder to catch.
 * Others show their worth on a sign.
 */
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
