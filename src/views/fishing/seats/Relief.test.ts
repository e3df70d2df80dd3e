import { beforeAll, expect, test } from 'vitest';
import { arrival } from '#common/testing/content';
import { GameSceneData } from '#data/room/GameSceneData';
import { stage } from '#engine/Stage';
import charityTip from '../../../../resources/Prefabs/gameEffect/charityTip';
import { hear, openRoom, own, prepareRooms, sitDown } from '../testing/openRoom';
import { CharityTipScr } from './CharityTipScr';

beforeAll(() => prepareRooms({ 'Prefabs/gameEffect/charityTip': charityTip }));

test.each([
  [4, 1, 0],
  [3, 1, 1],
])(
  'a player without gold who has claimed %i of 4 times is offered help: %i, and again after a tap: %i',
  async (UsedCounts, first, again) => {
    const { room, clock } = openRoom();
    room.setParams({ UserID: own, ServerID: 101 });
    sitDown();
    hear('queryCharityAwardResp', { UsedCounts, TotalCounts: 4 });
    GameSceneData.updatePlayerScore(GameSceneData.getUserChairId(), 0);
    const offers = async () => {
      room.seats.onUserDataRefresh();
      clock.play(61, 4);
      await arrival();
      clock.play(0.1);
      return stage.scene?.getComponentsInChildren(CharityTipScr) ?? [];
    };
    const [offer, ...more] = await offers();
    expect([offer ? 1 : 0, more]).toEqual([first, []]);
    offer?.onCharTipClicked();
    if (offer?.isValid) offer.node.destroy();
    expect(await offers()).toHaveLength(again);
  },
);
