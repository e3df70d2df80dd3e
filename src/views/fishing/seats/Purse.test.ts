/*
 * Checks that a number counting up still reaches its target while that target keeps sinking.
 */
import { expect, test } from 'vitest';
import type { Label } from '#engine/text/Label';
import { Purse } from './Purse';

test('a win is counted up within half a second, even if the player continues to fire', () => {
  const label = { string: '' };
  const purse = new Purse(label as Label);
  purse.set(1000);
  for (let frame = 0; frame < 30; frame++) {
    // The first gap of 400,000 gives steps of 50,000, so eight steps suffice; frame 29 sets
    // 401,000 - 30.
    purse.set(401_000 - 10 * Math.floor(frame / 9));
    purse.update(1 / 60);
  }
  expect(label.string).toBe('400,970');
});
