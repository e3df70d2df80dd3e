/*
 * Plays a boss's visit to the temple on a clock that the tests move themselves. Messages go in as
 * if from the server, and the tests then read the fish in the sea and the state of the panel. Time
 * has to pass between the two, because the panel looks for its boss only every quarter of a
 * second.
 */
import { beforeAll, expect, test } from 'vitest';
import { arrival } from '#common/testing/content';
import { stage } from '#engine/Stage';
import { GreatFish } from '#rules/GreatFish';
import { FishRole } from '#rules/room/FishRole';
import bossInfoNode from '../../../../resources/Prefabs/bossInfoNode';
import { hear, openRoom, own, prepareRooms, sitDown } from '../testing/openRoom';
import { BossInfoNode } from './BossInfoNode';

beforeAll(() => prepareRooms({ 'Prefabs/bossInfoNode': bossInfoNode }));

function enterTemple() {
  const { room, clock } = openRoom({ GameName: 'temple', Level: 2 });
  room.setParams({ UserID: own, ServerID: 114 });
  sitDown();
  // `CreateTime` is the present moment, so a fish has its full 50 seconds left when it comes.
  const comes = (ID: number, KindID: number) => hear('FishOut', { Info: { ID, KindID, Path: 75, LifeTime: 50, CreateTime: clock.now() } });
  const pass = async (seconds: number) => {
    await arrival();
    clock.play(seconds, 20);
  };
  // The height comes last, so `at(-1)` reads it alone: 0 while the panel is shown, 150 once it has
  // left.
  const seen = () => {
    const { panel } = stage.scene?.getComponentInChildren(BossInfoNode) ?? {};
    return [room.fishLayer.getAllFishes().map(({ kindId }) => kindId), panel?.panel.look, panel?.scoreLabel.string, panel?.panel.body.y];
  };
  return { comes, pass, seen };
}

test('when a boss of the temple comes, most other fish leave, and a panel shows how long the boss stays', async () => {
  const { comes, pass, seen } = enterTemple();
  await pass(1);
  for (const [i, kind] of [1, GreatFish.RootedMoneyTree, 651].entries()) comes(i, kind);
  await pass(1);
  comes(9, GreatFish.LadySkeleton);
  await pass(10);
  expect(seen()).toEqual([[GreatFish.RootedMoneyTree, GreatFish.LadySkeleton], 'lady', '00:39', 0]);
  hear('GameCrash', { ChairID: 0, DeadInfo: [{ ID: 9, KindID: GreatFish.LadySkeleton, Score: 10 }] });
  await pass(2);
  // Leaving doesn't stop the countdown or change the portrait, so two seconds turn 00:39 into
  // 00:37.
  expect(seen()).toEqual([[GreatFish.RootedMoneyTree], 'lady', '00:37', 150]);
});

test('the panel leaves when its boss is beaten, and stays away while the boss strikes', async () => {
  const { comes, pass, seen } = enterTemple();
  comes(1, GreatFish.PalaceQueen);
  await pass(10);
  const places = [seen().at(-1)];
  for (const CurHitCount of [0, 1]) {
    hear('GhostKingOnDeadResq', {
      ChairId: 0,
      FishType: FishRole.Palace,
      CurHitCount,
      TotalHitCount: 5,
      ShowScoreArray: [10],
      Params: [0],
    });
    // Only 16 of the 50 seconds pass in all, so the panel doesn't leave because the time is up.
    await pass(3);
    places.push(seen().at(-1));
  }
  expect(places).toEqual([0, 150, 150]);
});
