import type { EffectRecipe } from './SoundRecipe';

/** If an effect is repeated within this many seconds, its pitch climbs on. */
const SOON = 0.7;

/** Makes an effect sound a little different each time, as its recipe says. */
export class Variety {
  /** For each effect, by its path, when it was last played, and how far its pitch had climbed. */
  private readonly last = new Map<string, { time: number; step: number }>();

  /** `random` returns numbers from 0 to 1. */
  constructor(private readonly random: () => number = Math.random) {}

  /** Returns the speed for an effect that starts at `time` (in seconds). 1 is the normal speed. */
  speed(path: string, { vary = 0, climb }: EffectRecipe, time: number): number {
    const chance = 1 + vary * (2 * this.random() - 1);
    if (!climb) return chance;
    const last = this.last.get(path);
    const step = last && time - last.time < SOON ? Math.min(last.step + 1, climb.length - 1) : 0;
    this.last.set(path, { time, step });
    return chance * 2 ** ((climb[step] ?? 0) / 12);
  }
}
