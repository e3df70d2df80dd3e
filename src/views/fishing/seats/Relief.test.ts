/*
 * Plays a player whose gold drops to 0 in a room, and looks in the stage for the sign that offers
 * help. Claim counts arrive as server messages, and refreshing the seats then leads to the offer.
 * The sign comes only after a delay and the loading of its prefab, so the clock must run before
 * arrival is awaited.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { arrival } from '#common/testing/content';
import { GameSceneData } from '#data/room/GameSceneData';
import { stage } from '#engine/Stage';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { SocketMananger } from '#network/socket/SocketMananger';
import charityTip from '../../../../resources/Prefabs/gameEffect/charityTip';
import { hear, openRoom, own, prepareRooms, sitDown } from '../testing/openRoom';
import { CharityTipScr } from './CharityTipScr';

beforeAll(() => prepareRooms({ 'Prefabs/gameEffect/charityTip': charityTip }));

// The first offer ignores the counts, so even 4 of 4 shows a sign. After that, used >= total
// blocks another one, while 3 of 4 lets it return.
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
    // A sign that is still open would block the next offer and be counted again.
    if (offer?.isValid) offer.node.destroy();
    expect(await offers()).toHaveLength(again);
  },
);

test('a player who has claimed all free coins of the day can claim more after midnight', async () => {
  const { room, clock } = openRoom();
  // Answers each query with unused claims, so 4 of 4 must be heard after sitting down to be the
  // last word before midnight.
  const send = vi.spyOn(SocketMananger, 'send').mockImplementation((name) => {
    if (name === 'queryCharityAwardResp') hear(name, { UsedCounts: 0, TotalCounts: 4 });
  });
  sitDown();
  hear('queryCharityAwardResp', { UsedCounts: 4, TotalCounts: 4 });
  GameSceneData.updatePlayerScore(0, 0);
  room.seats.onUserDataRefresh();
  clock.play(1);
  await arrival();
  const canClaim = () => {
    clock.play(1);
    return stage.scene?.getComponentsInChildren(CharityTipScr).map(({ type1Node }) => type1Node.active);
  };
  const before = canClaim();
  LNotificationCenter.postNotification(NotifyKey.InterDayRefesh);
  expect([before, canClaim()]).toEqual([[false], [true]]);
  send.mockRestore();
});
