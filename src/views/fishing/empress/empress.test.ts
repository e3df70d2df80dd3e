/*
 * Sends server messages to an open room and checks how the empress's panel and appearances change
 * it. The tests seat the player, pass messages to `hear`, and then let the clock run in steps. An
 * awaited `arrival()` comes before each step, because the layer moves on through promises as well
 * as through time. What a test sees on the way is gathered and compared afterwards, so an order of
 * events can be checked as one value.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { arrival } from '#common/testing/content';
import { stage } from '#engine/Stage';
import { i18nMgr } from '#i18n/i18nMgr';
import { empressKinds, sheComes, toldAsEmpress } from '#rules/empress';
import EmpressLayer from '../../../../resources/Prefabs/ModuleFishUIEmpressLayer';
import { hear, openRoom, own, prepareRooms, sitDown } from '../testing/openRoom';
import { EmpressShow } from './EmpressShow';
import { ModuleFishUIEmpressLayer } from './ModuleFishUIEmpressLayer';

beforeAll(() => prepareRooms({ 'Prefabs/ModuleFishUIEmpressLayer': EmpressLayer }));

test('if the next part begins during the empress’s first appearance, only the next part is announced, and her appearances end when she comes as a fish', async () => {
  const { room, clock } = openRoom({ Level: 3 });
  room.setParams({ UserID: own, ServerID: 103 });
  sitDown();
  // Gathers the tip text found after each step, so the checks at the end also cover texts that
  // have been replaced since.
  const told = new Set<string>();
  const pass = async (seconds: number) => {
    for (let i = 0; i < seconds; i++) {
      await arrival();
      clock.play(1, 20);
      told.add(stage.scene?.getComponentInChildren(ModuleFishUIEmpressLayer)?.tipLabel.string ?? '');
    }
  };
  await pass(2);
  hear('BossBillBoardResp', { BossType: toldAsEmpress, Count: 1 });
  await pass(1);
  hear('BossBillBoardResp', { BossType: toldAsEmpress, Count: 3 });
  await pass(2);
  const isShown = () => Boolean(stage.scene?.getComponentInChildren(EmpressShow));
  const rises = i18nMgr._getLabel('empress_part_3');
  // The line for part 3 is flashed only when its appearance has ended, so it can't be there while
  // she is still shown.
  expect([isShown(), told.has(rises)]).toEqual([true, false]);
  await pass(10);
  expect([isShown(), told.has(rises)]).toEqual([false, true]);
  hear('BossBillBoardResp', { BossType: toldAsEmpress, Count: 2 });
  await pass(1);
  const before = isShown();
  // She comes as a fish now. She must not be seen twice.
  hear('BossBillBoardResp', { BossType: toldAsEmpress, Count: sheComes });
  await pass(2);
  expect([before, isShown()]).toEqual([true, false]);
  await pass(20);
  // `leave()` set `show` to null during the appearance for part 2, so the callback that flashes
  // its line was skipped.
  expect(told).not.toContain(i18nMgr._getLabel('empress_part_2'));
  // `open()` flashes this line only if `isOpening` is still set after her first appearance, and
  // count 3 cleared it.
  expect(told).not.toContain(i18nMgr._getLabel('empress_begins'));
});

/** Lets the player sit in the third room while the empress appears. */
async function seeEmpress() {
  const opened = openRoom({ Level: 3 });
  opened.room.setParams({ UserID: own, ServerID: 103 });
  sitDown();
  await arrival();
  opened.clock.play(1, 20);
  hear('BossBillBoardResp', { BossType: toldAsEmpress, Count: 2 });
  return opened;
}

test('the panel about the empress’s challenge leaves when she comes as a fish, even if she wasn’t announced', async () => {
  const { room } = await seeEmpress();
  // The panel takes up room at the foot of the screen, so `foot` tells whether it is there.
  const seen = [room.edge.foot > 0];
  hear('FishOut', { Info: { ID: 1, KindID: empressKinds[2], LifeTime: 60 } });
  expect([...seen, room.edge.foot > 0]).toEqual([true, false]);
});

test('windows that open by themselves wait until the empress’s appearance has ended', async () => {
  const { room, clock } = await seeEmpress();
  const opens = vi.fn();
  room.room.turns.whenCalm(opens);
  // One pair for each step: whether she is shown, and whether the waiting callback has run. No
  // pair may have both.
  const seen: [boolean, boolean][] = [];
  for (let i = 0; i < 14; i++) {
    await arrival();
    clock.play(1, 20);
    seen.push([Boolean(stage.scene?.getComponentInChildren(EmpressShow)), opens.mock.calls.length > 0]);
  }
  expect([seen.some(([isShown, isOpen]) => isShown && isOpen), seen[0], seen.at(-1)]).toEqual([false, [true, false], [false, true]]);
});

test('on narrow screens the buttons in front of the empress are hidden during her appearance', async () => {
  const { width, height } = stage;
  const { room, clock } = openRoom({ Level: 3 });
  room.setParams({ UserID: own, ServerID: 103 });
  sitDown();
  await arrival();
  clock.play(1, 20);
  stage.resize(1000, height);
  const { node } = room.ui.extraLayer.left2;
  const seen = [node.active];
  hear('BossBillBoardResp', { BossType: toldAsEmpress, Count: 2 });
  for (const seconds of [1, 20]) {
    for (let i = 0; i < seconds; i++) {
      await arrival();
      clock.play(1, 20);
    }
    seen.push(node.active);
  }
  // The stage is shared between tests, so its size is restored before the check, which would end
  // the test if it failed.
  stage.resize(width, height);
  expect(seen).toEqual([true, false, true]);
});
