import { beastLevels } from '../../src/data/spring';
import type { Clock } from '../Clock';
import { midnight } from '../days';

/** Strength that a level takes. It grows by one each second, and by one with each hit. */
const LEVEL = 900;

/** The beast of the spring festival, the same at all tables. Each day it begins anew as a cub. */
export class YearBeast {
  private hits = 0;
  private day = 0;

  constructor(private readonly clock: Clock) {}

  hit(): void {
    this.beginDay();
    this.hits++;
  }

  get state(): { level: number; strength: number; most: number } {
    this.beginDay();
    const strength = Math.floor((this.clock.now() - this.day) / 1000) + this.hits;
    const passed = Math.floor(strength / LEVEL);
    const isGrown = passed >= beastLevels.length;
    return { level: isGrown ? beastLevels.length : passed + 1, strength: isGrown ? LEVEL : strength % LEVEL, most: LEVEL };
  }

  private beginDay(): void {
    const day = midnight(this.clock.now());
    if (day !== this.day) Object.assign(this, { day, hits: 0 });
  }
}

const all = new WeakMap<Clock, YearBeast>();

/** That of the server with that clock. */
export function beastOf(clock: Clock): YearBeast {
  const beast = all.get(clock) ?? new YearBeast(clock);
  all.set(clock, beast);
  return beast;
}
