/*
 * Checks that tapping a place for a chosen prize opens no window while the light of a draw is
 * running, and that it does again afterwards. The page stands in a bare scene with a played
 * server, and time moves in small steps of the manual clock.
 */
import { afterEach, beforeAll, beforeEach, expect, test } from 'vitest';
import { Mgr } from '#common/Mgr';
import { arrival } from '#common/testing/content';
import { enterScene, loadWindows, tapText } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { loadTables } from '#data/testing/content';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { Finger } from '#engine/touch/Finger';
import page, { answers } from '../../../resources/Win1/moon/ModuleHHYYXinYueQiFu';
import Win2XYQFInitAward from '../../../resources/Win2/Win2XYQFInitAward';
import { ModuleHHYYXinYueQiFu } from './ModuleHHYYXinYueQiFu';

let clock: ManualClock;

beforeAll(async () => {
  await loadTables();
  await loadWindows({ 'Win2/Win2XYQFInitAward': Win2XYQFInitAward });
});
beforeEach(() => {
  clock = ManualClock.install();
});
afterEach(() => {
  clock.play(5);
  stage.scene?.destroy();
});

/**
 * Waits for arrivals after each tenth of a second, so that answers and the steps that await them
 * can follow within the played time. Rounding in the sum makes play(1) take eleven steps.
 */
const play = async (seconds: number) => {
  for (let passed = 0; passed < seconds; passed += 0.1) {
    clock.play(0.1);
    await arrival();
  }
};

test('places keep their prizes while the light runs that may show them', async () => {
  const SlotInfo = [15, 21, 27, 28, 22, 16].map((ID, SlotIdx) => ({ SlotIdx, ID }));
  playServer({
    ...answers,
    // Six filled places and a lucky value below its limit let the draw go ahead.
    CSXinYueQiFuInfo: () => ({ MyCakeNum: 260, MyLuckyValue: 0, LimitLuckyValue: 50, SlotInfo }),
    // Prize 1 lights place 0, and chosen prize 15 lights places 14 and 15. With 15 flits of 0.1
    // seconds and three stops of 1.1, the light runs about 4.8 seconds.
    CSQiFu: () => ({ Times: 1, AwardID: [1, 15], Award: { Info: [{ ID: 0, Counts: 7 }] } }),
  });
  const node = page.instantiate();
  enterScene().node.addChild(node);
  await play(1);
  const tapPlace = async () => {
    const place = node.getComponent(ModuleHHYYXinYueQiFu)?.slots.content?.children[0];
    if (place) new Finger(clock).tap(place);
    await play(0.5);
    return Mgr.getWin2()?.name;
  };
  tapText('game_1236', clock);
  await play(1);
  // About a second into the run, onSlot must still ignore the tap.
  expect(await tapPlace()).toBeUndefined();
  await play(5);
  Mgr.closeWin3();
  await play(1);
  expect(await tapPlace()).toBe('Win2XYQFInitAward');
});
