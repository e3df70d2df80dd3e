/*
 * Opens the treasure window against a scripted server and a manually advanced clock, taps the hunt
 * button, then reads labels and item counts. Each test first installs a clock, enters a scene and
 * puts a treasure into the bag, because without one the button opens an offer to buy instead of
 * sending the hunt. The server's replies are set before the window opens, since the page needs its
 * board from them.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { Mgr } from '#common/Mgr';
import { playOn } from '#common/testing/content';
import { enterScene, loadWindows, tapText, textsOf } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { BagData } from '#data/BagData';
import { loadTables } from '#data/testing/content';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { great, pathItems } from '#rules/dragonGirl';
import Path from '../../../../resources/Win1/DragonGirl/TreasurePath';
import Treasure from '../../../../resources/Win1/Win1DragonGirlTreasureNew';
import Wheel from '../../../../resources/Win2/Win2DragonHuntWeels';
import { TreasureHuntScript } from './TreasureHuntScript';

afterAll(() => stage.scene?.destroy());

beforeAll(async () => {
  await loadTables();
  await loadWindows({
    'Win1/Win1DragonGirlTreasureNew': Treasure,
    'Win1/DragonGirl/TreasurePath': Path,
    'Win2/Win2DragonHuntWeels': Wheel,
  });
});

test('after the great prizes the whole board shows new prizes, while the walk continues', async () => {
  const clock = ManualClock.install();
  const play = (seconds: number) => playOn(clock, seconds, 30);
  enterScene();
  BagData.addItemCnt(pathItems[0], 1);
  // The replies read this when they are built, so every board sent after the hunt's answer carries
  // 8 instead of 7.
  let Counts = 7;
  const gifts = (count: number) => ({ Info: Array.from({ length: count }, () => ({ ID: 1, Counts })) });
  playServer({
    LongNvXunBaoInfoResp: () => ({ CurrentCell: great - 1, CellArray: gifts(great - 1), SuperAward: gifts(3) }),
    LongNvXunBaoDoReq: () => {
      Counts = 8;
      return { ResCode: 0, ID: 1, Steps: 6, SuperAwardIndex: 0, Award: gifts(1) };
    },
  });
  Mgr.showWin1('Win1DragonGirlTreasureNew');
  await play(1);
  const path = stage.scene?.getComponentsInChildren(TreasureHuntScript)[0];
  const lying = () => [path?.gifts[9], path?.greatGifts[0]].flatMap((cell) => textsOf(cell?.node ?? null));
  tapText('game_1135', clock);
  // The wheel has turned, and the light runs over the great prizes.
  await play(7);
  // With `SuperAwardIndex` 0 the light makes 8 + 0 + 1 = 9 flashes of 0.5 seconds, and until they
  // end `show` ignores new boards, so the old 7s must still lie there.
  const before = lying();
  await play(3);
  // Index 0 is the first cell after the great prizes. It must stay lit although the board was
  // filled anew during the walk.
  expect([before, lying(), path?.cells.map(({ shown }) => shown).indexOf('lit')]).toEqual([['7', '7'], ['8', '8'], 0]);
});

test('the player reads that the hunt has failed, whatever number the server gives as the reason', async () => {
  const clock = ManualClock.install();
  enterScene();
  BagData.setItemCnt(pathItems[0], 1);
  // Any outcome other than done leaves the bag alone, so the count stays 1.
  playServer({ LongNvXunBaoInfoResp: () => ({}), LongNvXunBaoDoReq: () => ({ ResCode: 9 }) });
  Mgr.showWin1('Win1DragonGirlTreasureNew');
  await playOn(clock, 1, 30);
  tapText('game_1135', clock);
  await playOn(clock, 1, 30);
  expect([textsOf(stage.scene?.getChildByName('Toast') ?? null), BagData.getItemCnt(pathItems[0])]).toEqual([['game_1157'], 1]);
});

test('a walk costs a treasure even if its answer comes so late that the page no longer waits for it', async () => {
  const clock = ManualClock.install();
  enterScene();
  BagData.setItemCnt(pathItems[0], 1);
  // The hunt gets no reply here, so only the later push can spend the treasure.
  const server = playServer({ LongNvXunBaoInfoResp: () => ({}) });
  Mgr.showWin1('Win1DragonGirlTreasureNew');
  await playOn(clock, 1, 30);
  tapText('game_1135', clock);
  await playOn(clock, 9, 30);
  server.push('LongNvXunBaoDoReq', { ID: 1, Steps: 2, Award: { Info: [{ ID: 1, Counts: 2 }] } });
  expect(BagData.getItemCnt(pathItems[0])).toBe(0);
});
