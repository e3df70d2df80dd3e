import type { Kind } from '../balance/tables';
import type { Fish } from './Fish';

const DUCK = 318;

/** The lucky duck, once for each of its worths: the odds know each range of worths. */
const worths = new Map<number, Kind>();

export const isDuck = ({ swimmer: { kind } }: Fish) => kind.kind === DUCK;

/** What a bullet plays for that has met the fish. A duck is worth one more with every hit that it has taken, and so rarer to catch; some tell on a sign what they are worth. */
export function kindNow({ swimmer: { kind, signed }, hits }: Fish): Kind {
  if (signed) return signed;
  if (kind.kind !== DUCK) return kind;
  const [least, most] = kind.worth;
  const worth = Math.min(least + hits, most);
  const now = worths.get(worth) ?? { ...kind, worth: [worth, worth] };
  worths.set(worth, now);
  return now;
}
