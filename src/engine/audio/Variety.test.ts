/*
 * Checks the speeds that result from climbing and from random variation, where a factor of 2 is an
 * octave.
 */
import { expect, it } from 'vitest';
import { Variety } from './Variety';

it('climbs while an effect is repeated, stays at the highest step, and starts again after a pause', () => {
  const variety = new Variety();
  const coin = { layers: [], climb: [0, 12, 24] };
  // The gaps of 0.2 s let the climb go on; the last one, 1.4 s, exceeds the limit of 0.7 s.
  const speeds = [0, 0.2, 0.4, 0.6, 2].map((time) => variety.speed('coin', coin, time));
  expect(speeds).toEqual([1, 2, 4, 4, 1]);
});

it('changes the pitch by the recipe’s part at most, and not at all without one', () => {
  const shot = { layers: [], vary: 0.04 };
  expect(new Variety(() => 0).speed('shot', shot, 0)).toBeCloseTo(0.96);
  expect(new Variety(() => 1).speed('shot', shot, 0)).toBeCloseTo(1.04);
  expect(new Variety(() => 1).speed('tap', { layers: [] }, 0)).toBe(1);
});
