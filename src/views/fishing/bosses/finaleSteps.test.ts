import { expect, test } from 'vitest';
import { finales, readStep } from './finaleSteps';

test('what a beaten boss wins grows from nothing to the whole, whatever its steps leave out', () => {
  const read = (FishType: number, CurHitCount: number, ShowScoreArray: number[]) => {
    const step = { CurHitCount, TotalHitCount: 3, ShowScoreArray, FinalWinScore: 900, FishInfo: [], Params: [1] };
    const { from, to } = readStep(finales[FishType] as NonNullable<(typeof finales)[number]>, step);
    return [from, to];
  };
  expect([read(44, 1, [50, 300]), read(52, 1, [300]), read(52, 3, [300, 600])]).toEqual([
    [0, 300],
    [0, 300],
    [600, 900],
  ]);
});
