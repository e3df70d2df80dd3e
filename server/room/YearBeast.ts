import { beastLevels, roomBonuses } from '#rules/spring';
import type { Clock } from '../Clock';
import { midnight } from '../days';

/** The strength that each level takes. The beast gains one point a second, so that even without any hits it is a mutant in the evening. */
const LEVEL = 3600;
/** The strength that a hit adds, without the room's bonus. */
const HIT = 3;

/** The beast of the spring festival. All tables share it. Each day it starts again at the first level. */
export class YearBeast {
  private gained = 0;
  private day = 0;

  constructor(private readonly clock: Clock) {}

  /** To be called for each hit, with the level of the room. */
  hit(room: number): void {
    this.beginDay();
    const { percent = 0 } = roomBonuses.find((bonus) => bonus.room === room) ?? {};
    this.gained += HIT * (1 + percent / 100);
  }

  get state(): { level: number; strength: number; most: number } {
    this.beginDay();
    const strength = grownAlone(this.clock.now()) + Math.floor(this.gained);
    const level = levelWith(strength);
    return { level, strength: Math.min(LEVEL, strength - (level - 1) * LEVEL), most: LEVEL };
  }

  private beginDay(): void {
    const day = midnight(this.clock.now());
    if (day !== this.day) Object.assign(this, { day, gained: 0 });
  }
}

const grownAlone = (at: number): number => Math.floor((at - midnight(at)) / 1000);
const levelWith = (strength: number): number => Math.min(beastLevels.length, 1 + Math.floor(strength / LEVEL));

/** What the beast is worth at that time if nobody has hit it. */
export const leastMultiple = (at: number): number => beastLevels[levelWith(grownAlone(at)) - 1]?.multiple ?? 0;

const all = new WeakMap<Clock, YearBeast>();

/** The beast of the server with that clock. */
export function beastOf(clock: Clock): YearBeast {
  const beast = all.get(clock) ?? new YearBeast(clock);
  all.set(clock, beast);
  return beast;
}
