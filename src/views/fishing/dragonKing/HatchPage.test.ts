/*
 * Opens the page with the nests against a played server and goes through one tap on a hatching egg
 * and one on a hatched egg. The server refuses the first request and grants the second, so both
 * ways through the page's answers are covered.
 */
import { afterAll, expect, test } from 'vitest';
import { Mgr } from '#common/Mgr';
import { playOn } from '#common/testing/content';
import { enterScene, loadWindows, tapText, textsOf } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { BagData } from '#data/BagData';
import { loadTables } from '#data/testing/content';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { Nest } from '#rules/dragonKing';
import { ItemId } from '#rules/ItemId';
import Nests from '../../../../resources/Win1/DragonKing/Nests';
import Eggs from '../../../../resources/Win1/Win1DragonKingbirthAndKeystand';
import Speedup from '../../../../resources/Win2/Win2DragonEgghatchSpeedup';

afterAll(() => stage.scene?.destroy());

test('each nest is in the state that the server tells, in whatever order, a refusal takes no hourglasses, and an egg shows its points', async () => {
  await loadTables();
  await loadWindows({
    'Win1/Win1DragonKingbirthAndKeystand': Eggs,
    'Win1/DragonKing/Nests': Nests,
    'Win2/Win2DragonEgghatchSpeedup': Speedup,
  });
  const clock = ManualClock.install();
  enterScene();
  BagData.addItemCnt(ItemId.TimeHourglass, 3);
  const now = GlobalTimer.getServerTimeM();
  // Times that are over, given to an empty nest. They must not turn it into a hatched one.
  const past = { InserTime: now - 900, ExpireTime: now - 1 };
  playServer({
    onHyperionScoreResp: () => ({}),
    getHyperionInfo: () => ({
      Info: [
        { GoodsID: 3, Type: Nest.Hatching, InserTime: now, ExpireTime: now + 900 },
        { GoodsID: 1, Type: Nest.Empty, ...past },
        { GoodsID: 2, Type: Nest.Hatched },
      ],
    }),
    getHyperionHatchReq: () => ({ ResCode: 4 }),
    getHyperionAwardReq: () => ({ ResCode: 0, Integral: 840, Info: { Info: [{ ID: 1, Counts: 7 }] } }),
  });
  Mgr.showWin1('Win1DragonKingbirthAndKeystand', (_window, eggs) => eggs.init(1));
  await playOn(clock, 1);
  // The list is in the order of the nests, not of the answer: 1 is empty, 2 has hatched, 3
  // hatches. The server said nothing of 4 and 5, so they are empty.
  expect(textsOf(Mgr.getWin1()).filter((text) => /game_4(78|79|80|81)/.test(text))).toEqual([
    'game_478',
    'game_481',
    'game_479',
    'game_478',
    'game_478',
  ]);
  tapText('game_479', clock);
  await playOn(clock, 1);
  tapText('game_660', clock);
  await playOn(clock, 1);
  // The refusal carries no count of hourglasses. If it were read like a success, the missing count
  // would become 0 and the 3 would be lost.
  expect(BagData.getItemCnt(ItemId.TimeHourglass)).toBe(3);
  tapText('game_481', clock);
  await playOn(clock, 2);
  expect(textsOf(Mgr.getWin3())).toEqual(expect.arrayContaining(['7', '840']));
});
