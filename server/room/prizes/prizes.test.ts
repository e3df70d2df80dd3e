import { expect, test } from 'vitest';
import { pseudoRandom } from '#engine/audio/pseudoRandom';
import { readRings } from '#views/fishing/prizes/rings';
import { Dice } from '../Dice';
import { cardsOf } from './cards';
import { sharesOf } from './shares';
import { wheelOf } from './wheel';

const random = pseudoRandom(1);
const dice = new Dice(() => (random() + 1) / 2);
const sum = (values: readonly number[]) => values.reduce((all, value) => all + value, 0);
const scores = [800, 970, 1010, 12_000, 799_990, 48_000_000];

test.each(scores)('a wheel stops on what %i is made of, and its rings have what it stops on', (score) => {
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

test.each(scores)('elixirs and cards bring %i together, before the second joker ends the game', (score) => {
  for (let i = 0; i < 200; i++) {
    expect(sum(sharesOf(score, 5, dice))).toBe(score);
    const params = cardsOf(score, dice);
    const cards = params.flatMap((outcome, place) => (place % 2 ? [] : [[outcome, params[place + 1] ?? 0] as const]));
    const last = cards.findLastIndex(([outcome]) => outcome === 3);
    const paid = cards.slice(0, last).map(([, coins]) => coins);
    expect([cards.length, cards.filter(([outcome]) => outcome === 3).length, sum(paid)]).toEqual([12, 2, score]);
    expect(Math.min(...paid.filter((_, place) => cards[place]?.[0] !== 3))).toBeGreaterThan(0);
  }
});
