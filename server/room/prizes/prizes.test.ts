import { expect, test } from 'vitest';
import { pseudoRandom } from '#engine/audio/pseudoRandom';
import { readRings } from '#views/fishing/prizes/rings';
import { Dice } from '../Dice';
import { wheelOf } from './wheel';

const random = pseudoRandom(1);
const dice = new Dice(() => (random() + 1) / 2);

test.each([10, 970, 1010, 12_000, 799_990, 7])('a wheel stops on what %i is made of, and its rings have what it stops on', (score) => {
  for (let i = 0; i < 50; i++) {
    const { stops, values } = readRings({ params: wheelOf(score, dice), score });
    expect(stops.reduce((product, stop) => product * stop, 1)).toBe(score);
    expect(values.map((ring, i) => [ring.length, ring.includes(stops[i] ?? 0)])).toEqual([
      [5, true],
      [4, true],
      [4, true],
      [4, true],
    ]);
  }
});
