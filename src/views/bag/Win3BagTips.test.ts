/*
 * Follows one award from a boss's chest to its card and through the sale, in a room where the
 * player has sat down, and compares the bag, the purse and the seat's score.
 */
import { afterEach, beforeAll, expect, test } from 'vitest';
import { Mgr } from '#common/Mgr';
import { tapText } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { BagData } from '#data/BagData';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import type { ManualClock } from '#engine/time/ManualClock';
import Win2holyMonsterTask, { answers } from '../../../resources/Win2/Win2holyMonsterTask';
import Win3BagTips from '../../../resources/Win3/Win3BagTips';
import { openRoom, prepareRooms, sitDown } from '../fishing/testing/openRoom';

let clock: ManualClock;
const bullet = 10016;

beforeAll(() => prepareRooms({ 'Win2/Win2holyMonsterTask': Win2holyMonsterTask, 'Win3/Win3BagTips': Win3BagTips }));
afterEach(() => clock.play(5));

test('an award from a boss’s chest shows its card, on which the player can sell the item; at a table the gold goes to the seat', () => {
  // The parentheses are needed, since a statement that begins with a brace would be read as a
  // block.
  ({ clock } = openRoom());
  sitDown();
  // At level 1 this item offers selling, which the tap on 'tip_526' needs.
  PlayerRecord.setVipLevel(1);
  BagData.setItemCnt(bullet, 3);
  // The award's count differs from the three in the bag, so the text 77 finds the award.
  const Info = [{ ID: 1, Value: 100, Award: { Info: [{ ID: bullet, Counts: 77 }] } }];
  playServer({
    ...answers,
    byWorldBossDailyInfoResp: () => ({ MaxDamage: 0, Status: 0, Info }),
    SellProp: ({ ID }) => ({ ID, Counts: 0, SellScore: 3000 }),
  });
  Mgr.showWin2('Win2holyMonsterTask');
  clock.play(0.8);
  const before = PlayerRecord.Score();
  tapText('77', clock);
  clock.play(0.5);
  tapText('tip_526', clock);
  clock.play(0.5);
  expect([BagData.getItemCnt(bullet), PlayerRecord.Score(), GameSceneData.getPlayerScore(0)]).toEqual([0, before + 3000, before + 3000]);
  // The card closes itself through `onSelling` as soon as the sale is requested.
  expect(Mgr.getWin3()).toBeNull();
});
