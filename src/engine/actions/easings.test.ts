/*
 * Checks the easings as plain functions, without a node or the loop: first single points worked
 * out by hand, then the two ends of each curve.
 */
import { expect, test } from 'vitest';
import * as easings from './easings';

const { easeIn, easeOut, easeInOut, elasticIn, elasticOut, elasticInOut } = easings;

// `backOut` at 0.5 is 1 - 0.25 * (2.7 * 0.5 - 1.7) = 1.0875. For `elasticOut(0.3)` one period has
// passed at 0.3 and the swing has shrunk to 2 ** -3, which leaves 1 - 0.125.
test.each([
  ['easeIn(3)', easeIn(3), 0.5, 0.125],
  ['easeOut(3)', easeOut(3), 0.5, 0.875],
  ['easeInOut(3), first half', easeInOut(3), 0.25, 0.0625],
  ['easeInOut(3), second half', easeInOut(3), 0.75, 0.9375],
  ['easeInOut(1) is even', easeInOut(1), 0.3, 0.3],
  ['quadraticOut', easings.quadraticOut, 0.5, 0.75],
  ['cubicIn', easings.cubicIn, 0.5, 0.125],
  ['quinticIn', easings.quinticIn, 0.5, 0.03125],
  ['sineIn', easings.sineIn, 1 / 3, 1 - Math.sqrt(3) / 2],
  ['sineInOut', easings.sineInOut, 0.25, (1 - Math.SQRT1_2) / 2],
  ['exponentialOut', easings.exponentialOut, 0.5, 0.96875],
  ['backOut overshoots', easings.backOut, 0.5, 1.0875],
  ['elasticOut, after one period', elasticOut(0.3), 0.3, 0.875],
  ['elasticOut, after half a period', elasticOut(0.2), 0.1, 1.5],
  ['elasticIn is the mirror image of elasticOut', elasticIn(0.3), 0.7, 0.125],
])('%s', (_, easing, part, shown) => {
  expect(easing(part)).toBeCloseTo(shown);
});

test('all easings go from 0 to 1', () => {
  // The exports that take a rate or a period return an easing and are not easings themselves, so
  // the results of calling them replace them here under the same names.
  const all = { ...easings, easeIn: easeIn(2), easeOut: easeOut(2), easeInOut: easeInOut(2) };
  for (const [name, easing] of Object.entries({ ...all, elasticIn: elasticIn(), elasticOut: elasticOut(), elasticInOut: elasticInOut() })) {
    // The ends are compared with a tolerance because `exponentialIn(0)` is 2 ** -10, not 0. The
    // name is part of the comparison so that a failure shows which easing it was.
    expect([name, easing(0), easing(1)]).toEqual([name, expect.closeTo(0, 2), expect.closeTo(1, 2)]);
  }
});
