/*
 * Opens the window of codes against a played server, then pages through one period and compares
 * the visible texts after each step.
 */
import { beforeAll, expect, test } from 'vitest';
import { Mgr } from '#common/Mgr';
import { enterScene, loadWindows, tapText, textsOf } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { ManualClock } from '#engine/time/ManualClock';
import Win3MyFuDaiMa from '../../../resources/Win3/Win3MyFuDaiMa';

beforeAll(() => loadWindows({ 'Win3/Win3MyFuDaiMa': Win3MyFuDaiMa }));

test('a period lists its codes up to the first 0, and a button leads through the other pages', () => {
  const clock = ManualClock.install();
  enterScene();
  const period = { Date: '2027-02-14', Number: 2 };
  const server = playServer({
    CSGetMyAllLottery: () => ({
      Info: [
        { ...period, AwardNumber: [123, 4, 0, 5], AwardLable: [0, 9], Length: 7 },
        { ...period, Number: 1, Length: 0 },
      ],
    }),
    // Each page has its own first code, 70 plus the index, so the texts prove which page was
    // requested.
    CSGetMyLottery: ({ Index = 0 }) => ({ ...period, AwardNumber: Index < 3 ? [70 + Index, 80] : [90], AwardLable: [9, 3], Length: 3 }),
  });
  Mgr.showWin3('Win3MyFuDaiMa');
  clock.play(1);
  const shown = () => textsOf(Mgr.getWin3()).filter((text) => /^\d{8}$|154[6-9]|1538/.test(text));
  // The 5 after the 0 is not listed. Grade 9 of the second code is unknown, so no grade follows
  // `00000004`.
  expect(shown()).toEqual(['00000123', 'game_1546', '00000004', 'game_1538']);
  const more = () => {
    tapText('game_1510', clock);
    clock.play(1);
    return shown();
  };
  server.take();
  expect(more()).toEqual(['00000071', '00000080', 'game_1549', 'game_1538']);
  // The first tap asks for page 1, because the codes that came with the list do not advance the
  // page.
  expect(server.take()).toContainEqual(['CSGetMyLottery', { ...period, Index: 1 }]);
  expect(more()).toEqual(['00000072', '00000080', 'game_1549', 'game_1538']);
});
