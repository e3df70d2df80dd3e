import type { EffectRecipe } from './SoundRecipe';

/** Seconds within which the next playing of an effect climbs on. */
const SOON = 0.7;

/** Makes each playing of an effect a little different, as its recipe asks. */
export class Variety {
  /** Effect path to its last playing. */
  readonly #last = new Map<string, { time: number; step: number }>();
  readonly #random: () => number;

  /** `random`: numbers from 0 to 1. */
  constructor(random: () => number = Math.random) {
    this.#random = random;
  }

  /** The speed for a playing that begins at `time`, in seconds; 1 is as written. */
  speed(path: string, { vary = 0, climb }: EffectRecipe, time: number): number {
    const chance = 1 + vary * (2 * this.#random() - 1);
    if (!climb) return chance;
    const last = this.#last.get(path);
    const step = last && time - last.time < SOON ? Math.min(last.step + 1, climb.length - 1) : 0;
    this.#last.set(path, { time, step });
    return chance * 2 ** ((climb[step] ?? 0) / 12);
  }
}
