import type { RedTypeName } from './RedType';

/** Types that are lit as long as one of others is: the lobby's free things, and the window of both sign-ins. */
const gathered: Partial<Record<RedTypeName, readonly RedTypeName[]>> = {
  freeBtn: ['sign', 'qiri', 'phoneBlind', 'redPack'],
  signIns: ['sign', 'qiri'],
};

/** What lights one also lights the other. */
export const lights = (type: RedTypeName, other: RedTypeName): boolean => type === other || (gathered[other]?.includes(type) ?? false);

const from = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, i) => first + i);
const challenges = [7, 8];
const allWeeks = from(1, 8);

/** Parts of a type that stand for several others. */
const groups: Partial<Record<RedTypeName, Partial<Record<number, readonly number[]>>>> = {
  newPlayerActive: { 1: [...from(11, 18), ...from(21, 25)], 3: from(31, 38) },
  sjZL: { 180: allWeeks, 181: allWeeks, 182: allWeeks, 160: from(1, 6), 780: challenges, 130: [13], 131: [13], 150: [15], 151: [15] },
};

/** Where something waits for the player, by type and part. Part 0 is the type as a whole. */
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
