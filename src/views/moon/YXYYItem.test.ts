/*
 * Opens the garden page against a scripted server and reads the texts that the player would see.
 * One test checks how covered and uncovered cells are told apart, the other how a failed search is
 * reported.
 */
import { beforeAll, expect, test } from 'vitest';
import { playOn } from '#common/testing/content';
import { enterScene, loadWindows, textsOf } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { loadTables } from '#data/testing/content';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import ModuleHHYYYueXiaYouYuan from '../../../resources/Win1/moon/ModuleHHYYYueXiaYouYuan';
import { ModuleHHYYYueXiaYouYuan as Page } from './ModuleHHYYYueXiaYouYuan';

beforeAll(async () => {
  await loadTables();
  await loadWindows();
});

test('gold that was found in the garden is shown even if the server leaves out its id, because that is 0', () => {
  const clock = ManualClock.install();
  // The first award has no ID, which counts as 0. The second has -1, the mark of a covered cell,
  // so its 70,000 must stay hidden.
  const cells = [{ Counts: 80_000 }, { ID: -1, Counts: 70_000 }];
  playServer({ YueXiaYouYuanInfoResp: () => ({ IsOpen: true, IsLock: true, FloorInfo: cells.map((Award, i) => ({ ID: i + 1, Award })) }) });
  const page = ModuleHHYYYueXiaYouYuan.instantiate();
  enterScene().node.addChild(page);
  clock.play(0.5);
  // The pattern keeps only amounts such as 80K, so a 70K here would reveal the covered cell.
  expect(textsOf(page).filter((text) => /^\d+K$/.test(text))).toEqual(['80K']);
});

test('the player reads that nothing was found, whatever number the server gives as the reason', async () => {
  const clock = ManualClock.install();
  playServer({ YueXiaYouYuanInfoResp: () => ({ IsOpen: true }), YueXiaYouYuanSeekReq: () => ({ ResCode: 9 }) });
  const page = ModuleHHYYYueXiaYouYuan.instantiate();
  enterScene().node.addChild(page);
  clock.play(0.5);
  page.getComponentInChildren(Page)?.onTen();
  await playOn(clock, 0.5);
  expect(textsOf(stage.scene?.getChildByName('Toast') ?? null)).toEqual(['game_1157']);
});
