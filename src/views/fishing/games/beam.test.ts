/*
 * Checks which of five points a slanted beam hits and in what order.
 */
import { expect, test } from 'vitest';
import { inBeam } from './beam';

test('a beam hits the fish in its way, the nearest first, but none behind the cannon or beyond its end', () => {
  const at = (one: string, x: number, y: number) => ({ one, at: { x, y } });
  // 'aside' lies 141 off the line, beyond the reach of 75; 'beyond' lies 1202 along it, past 1140.
  const sea = [at('far', 800, 500), at('near', 500, 210), at('aside', 700, 200), at('behind', 100, -200), at('beyond', 1150, 850)];
  expect(inBeam({ x: 300, y: 0 }, 45, sea)).toEqual(['near', 'far']);
});
