import type { Voice } from './SoundRecipe';

export type Wave = Exclude<Voice['wave'], 'noise'>;

/**
 * The number of samples in one period. Each table has two more, because the interpolation reads the sample after the last one, also at a
 * phase of exactly 1.
 */
export const PERIOD = 2048;

/** The richest table has 2 to the power of 7 harmonics. More make no audible difference, even for the deepest notes. */
const RICHEST = 7;

/** The strength of the nth harmonic of each wave. */
const HARMONICS: Record<Wave, (n: number) => number> = {
  sine: (n) => (n === 1 ? 1 : 0),
  triangle: (n) => (n % 2 ? (n % 4 === 1 ? 1 : -1) / n ** 2 : 0),
  square: (n) => (n % 2 ? 1 / n : 0),
  saw: (n) => 1 / n,
};

/** The tables that were built so far. The index is the power of two of their number of harmonics. */
const tables: Record<Wave, Float32Array[]> = { sine: [], triangle: [], square: [], saw: [] };

/**
 * Returns one period of a wave whose harmonics are all below half the sample rate. Higher ones would sound as wrong notes. `step` is the
 * number of periods per sample.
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
