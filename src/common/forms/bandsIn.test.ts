/*
 * Checks how `bandsIn` joins players and prizes into rows, including a band that nobody has
 * reached.
 */
import { expect, test } from 'vitest';
import { bandsIn } from './bandsIn';

test("a prize's row shows the player on the last place that wins it, or that this place is free", () => {
  const players = ['Anna', 'Bert', 'Carl', 'Dora', 'Emil'].map((name, i) => ({ place: i + 1, name, face: 1, score: 90 - i }));
  const prizes = [1, 2, 3, 4, 5, 6].map((Rank) => ({ Rank, PropID: 0, PropCount: 100 * Rank }));
  // The last places 1, 3, 5 and 6 give the bands 1, 2-3, 4-5 and 6. There is no sixth player, so
  // that row shows 20, the `least` score.
  const rows = bandsIn(players, prizes, [1, 3, 5, 6], 20);
  expect(rows.map(({ place, band, name, score, awards }) => [place, band, name, score, awards])).toEqual([
    [1, undefined, 'Anna', 90, [{ ID: 0, Counts: 100 }]],
    [2, '2-3', 'Carl', 88, [{ ID: 0, Counts: 300 }]],
    [4, '4-5', 'Emil', 86, [{ ID: 0, Counts: 500 }]],
    [6, undefined, '', 20, [{ ID: 0, Counts: 600 }]],
  ]);
});
