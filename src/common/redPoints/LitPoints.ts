import type { RedTypeName } from './RedType';

/** Types that are lit as long as one of several others is: the lobby's free gifts, and the window with both sign-ins. */
const gathered: Partial<Record<RedTypeName, readonly RedTypeName[]>> = {
  freeBtn: ['sign', 'qiri', 'phoneBlind', 'redPack'],
  signIns: ['sign', 'qiri'],
};

/** Whether lighting `type` also lights `other`. */
export const lights = (type: RedTypeName, other: RedTypeName): boolean => type === other || (gathered[other]?.includes(type) ?? false);

const from = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, i) => first + i);
const seasonWeeks = from(1, 6);
const wholeSeason = [7, 8];
const allChallenges = [...seasonWeeks, ...wholeSeason];
const [pool, store] = [13, 15];

/**
 * For some types: parts that stand for other parts. They are for the buttons and tabs that lead there. Each of these needs a number of its
 * own, because only one node carries the red point of a part.
 */
const groups: Partial<Record<RedTypeName, Partial<Record<number, readonly number[]>>>> = {
  newPlayerActive: { 1: [...from(11, 18), ...from(21, 25)], 3: from(31, 38) },
  sjZL: {
    180: allChallenges,
    181: allChallenges,
    182: allChallenges,
    160: seasonWeeks,
    780: wholeSeason,
    130: [pool],
    131: [pool],
    150: [store],
    151: [store],
  },
};

/** Knows behind which buttons something waits for the player, by type and part. Part 0 stands for the whole type. */
export class LitPoints {
  private readonly parts = new Map<RedTypeName, Set<number>>();

  set(type: RedTypeName, on: boolean, part = 0): void {
    const lit = this.parts.get(type) ?? new Set();
    this.parts.set(type, lit);
    if (on) lit.add(part);
    else lit.delete(part);
  }

  isLit(type: RedTypeName, part = 0): boolean {
    const others = gathered[type];
    if (others) return others.some((one) => this.isLit(one));
    const lit = this.parts.get(type);
    if (!lit) return false;
    if (part === 0) return lit.size > 0;
    return (groups[type]?.[part] ?? [part]).some((one) => lit.has(one));
  }

  clear(): void {
    this.parts.clear();
  }
}
