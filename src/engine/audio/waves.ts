import type { Voice } from './SoundRecipe';

export type Wave = Exclude<Voice['wave'], 'noise'>;

/** Samples of one period. A table goes on for two more, so that the steps after its last sample and at a phase of exactly 1 can be read. */
export const PERIOD = 2048;

/** The richest table has 2 to the power of this harmonics; more are not missed, even in the deepest notes. */
const RICHEST = 7;

/** Strength of the nth harmonic. */
const HARMONICS: Record<Wave, (n: number) => number> = {
  sine: (n) => (n === 1 ? 1 : 0),
  triangle: (n) => (n % 2 ? (n % 4 === 1 ? 1 : -1) / n ** 2 : 0),
  square: (n) => (n % 2 ? 1 / n : 0),
  saw: (n) => 1 / n,
};

/** Tables built so far, by the power of two of their harmonics. */
const tables: Record<Wave, Float32Array[]> = { sine: [], triangle: [], square: [], saw: [] };

/**
 * One period of a wave whose harmonics all stay below half the sample rate: those above would
 * come back as pitches that aren't in the note. `step`: periods a sample.
 */
export function waveTable(wave: Wave, step: number): Float32Array {
  const richness = Math.max(0, Math.min(Math.floor(Math.log2(0.5 / step)), RICHEST));
  const known = tables[wave];
  known[richness] ??= build(wave, 2 ** richness);
  return known[richness];
}

function build(wave: Wave, harmonics: number): Float32Array {
  const table = new Float32Array(PERIOD + 2);
  for (let n = 1; n <= harmonics; n++) {
    const strength = HARMONICS[wave](n);
    if (!strength) continue;
    for (let i = 0; i < table.length; i++) {
      table[i] = (table[i] as number) + strength * Math.sin((2 * Math.PI * n * i) / PERIOD);
    }
  }
  return table;
}
