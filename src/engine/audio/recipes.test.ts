import { describe, expect, it } from 'vitest';
import { peakOf } from './levels';
import type { SoundRecipe } from './SoundRecipe';
import { render } from './Synth';

/** The sample rate is low, because there are hundreds of recipes. Mistakes can be found at any rate. */
const RATE = 8000;

/** How many samples before and after a place show how large the sound's normal steps are. */
const NEAR = 16;

const recipes = import.meta.glob<SoundRecipe>('/resources/**/*.sound.ts', { eager: true, import: 'default' });

describe.each(Object.entries(recipes))('%s', (_, recipe) => {
  const channels = render(recipe, RATE);

  it('has only valid samples', () => {
    expect(channels.every((samples) => samples.every(Number.isFinite))).toBe(true);
    expect(peakOf(channels)).toBeGreaterThan(0.05);
    expect(peakOf(channels)).toBeLessThanOrEqual(0.91);
  });

  it('begins, ends and repeats without a click', () => {
    for (const samples of channels) {
      const around = [...samples.slice(-NEAR), ...samples.slice(0, NEAR)];
      const steps = around.slice(1).map((sample, index) => Math.abs(sample - (around[index] ?? 0)));
      const [seam = 0] = steps.splice(NEAR - 1, 1);
      expect(seam).toBeLessThanOrEqual(1.5 * Math.max(...steps));
      if ('layers' in recipe) expect(peakOf([samples.slice(0, 1), samples.slice(-1)])).toBe(0);
    }
  });
});
