/*
 * Checks `readStep` without a room or a clock, comparing only the win before and after a strike.
 */
import { expect, test } from 'vitest';
import { FishRole } from '#rules/room/FishRole';
import { finales, readStep } from './finaleSteps';

test('the win of a beaten boss grows from 0 to the whole win, even if the server leaves out some of the scores', () => {
  const read = (FishType: number, CurHitCount: number, ShowScoreArray: number[]) => {
    const step = { CurHitCount, TotalHitCount: 3, ShowScoreArray, FinalWinScore: 900, FishInfo: [], Params: [1] };
    const { from, to } = readStep(finales[FishType] as NonNullable<(typeof finales)[number]>, step);
    return [from, to];
  };
  const { RockStar, ThorsHammer, Dragon } = FishRole;
  // In the third row `scores[2]` is missing, so `FinalWinScore` 900 is used. In the last, count 4
  // halves to blow 2, and the list's two scores are the win before and after.
  expect([
    read(RockStar, 1, [50, 300]),
    read(ThorsHammer, 1, [300]),
    read(ThorsHammer, 3, [300, 600]),
    read(Dragon, 4, [300, 600]),
  ]).toEqual([
    [0, 300],
    [0, 300],
    [600, 900],
    [300, 600],
  ]);
});
