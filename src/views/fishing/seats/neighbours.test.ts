/*
 * Plays server messages into an open fishing room and reads from the scene what the player sees of
 * the neighbours. Before each test a new room is opened and the player sits down, so the tests
 * only add what happens at the other chairs. A lost connection is imitated by switching the game
 * state to `notInFishing` and sending the sit-down messages again. The tests check that nothing of
 * a former neighbour, match or special cannon stays on a seat.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { arrival } from '#common/testing/content';
import { textsOf } from '#common/testing/scene';
import { UserConfigData } from '#data/UserConfigData';
import { assets } from '#engine/assets/Assets';
import { stage } from '#engine/Stage';
import type { ManualClock } from '#engine/time/ManualClock';
import { SelfSeatTip } from '#GamePrefab/SelfSeatTip';
import { GameState, gamestate } from '#GameUtils/gamestate';
import ModuleFishUIPlayerInfo from '../../../../resources/Prefabs/ModuleFishUIPlayerInfo';
import selfSeatTip from '../../../../resources/Prefabs/selfSeatTip';
import { hear, openRoom, own, prepareRooms, sitDown } from '../testing/openRoom';
import type { ViewFishing } from '../ViewFishing';

let room: ViewFishing;
let clock: ManualClock;

beforeAll(() => prepareRooms({ 'Prefabs/ModuleFishUIPlayerInfo': ModuleFishUIPlayerInfo, 'Prefabs/selfSeatTip': selfSeatTip }));
beforeEach(() => {
  ({ room, clock } = openRoom({ Level: 3 }));
  room.setParams({ UserID: own, ServerID: 103 });
  sitDown();
});
afterAll(() => stage.scene?.destroy());

test("when a neighbour leaves, the player's chat bubble and card disappear and aren't shown for the next one", async () => {
  hear('PlayerSitDown', { Info: [{ ChairID: 2, UserID: 50, NickName: 'Budi', Score: 12_345 }] });
  UserConfigData.SpreaderConfig = { chat: 1 };
  hear('UserChat', { UserID: 50, NickName: 'Budi', PosIndex: 2, UserMsg: 'Good luck', MsgType: 4 });
  room.seats.showPlayer(2);
  await arrival();
  clock.play(1, 20);
  // Collects only the first neighbour's texts. The next one has a score of 500, so whatever is
  // found after the change is left over.
  const cards = () =>
    textsOf(stage.scene)
      .filter((text) => text === 'Good luck' || text === '12,345')
      .sort();
  // The number is on the seat's plate and on the card.
  expect(cards()).toEqual(['12,345', '12,345', 'Good luck']);
  // The chair is taken again before the clock moves on, so the old bubble and card get no time to
  // fade out in between.
  hear('PlayerStandUp', { ChairID: 2 });
  hear('PlayerSitDown', { Info: [{ ChairID: 2, UserID: 51, NickName: 'Dewi', Score: 500 }] });
  clock.play(1, 20);
  expect(cards()).toEqual([]);
});

test('after a lost connection, only players who have come meanwhile are announced, and later also those who come back', () => {
  const there = { ChairID: 2, UserID: 50, NickName: 'Budi', VipLevel: 5 };
  const newcomer = { ChairID: 3, UserID: 51, NickName: 'Dewi', VipLevel: 5 };
  gamestate.changeState(GameState.notInFishing);
  hear('PlayerSitDown', { Info: [there] });
  sitDown();
  // The spy starts after the first two sit-downs, so only announcements from the reconnection
  // onwards are counted.
  const announce = vi.spyOn(room.effectLayer, 'crtVipEnterEffect').mockImplementation(() => {});
  // Budi was there before and must stay unannounced, while Dewi is new.
  hear('PlayerSitDown', { Info: [there, newcomer] });
  sitDown();
  clock.play(1, 20);
  // Leaving while connected makes Budi a newcomer again, so the second sit-down is announced.
  hear('PlayerStandUp', { ChairID: 2 });
  hear('PlayerSitDown', { Info: [there] });
  clock.play(1, 20);
  // Calls without a nickname are dropped, and the order shows that Budi is announced only on
  // coming back.
  expect(announce.mock.calls.map(([{ NickName }]) => NickName).filter(Boolean)).toEqual(['Dewi', 'Budi']);
});

test('the points of a match disappear if it has ended while the connection was lost', () => {
  const there = { ChairID: 2, UserID: 50, NickName: 'Budi' };
  hear('PlayerSitDown', { Info: [there] });
  hear('PhoneBillScoreResq', { ChairID: 2, FishScore: 4321 });
  expect(textsOf(stage.scene)).toContain('4,321');
  gamestate.changeState(GameState.notInFishing);
  // The neighbour is still there, but no points are sent again, so the old 4,321 has to go.
  hear('PlayerSitDown', { Info: [there] });
  sitDown();
  expect(textsOf(stage.scene)).not.toContain('4,321');
});

test.each([false, true])(
  "the sign at the player's seat comes once it is loaded, but not if the player has already fired: %s",
  async (hasFired) => {
    // Without this, the sign could still be loaded from the room that `beforeEach` opened, and
    // there would be no time in which to fire before it arrives.
    assets.release('prefab:Prefabs/selfSeatTip');
    ({ room } = openRoom({ Level: 3 }));
    room.setParams({ UserID: own, ServerID: 103 });
    sitDown();
    if (hasFired) room.seats.doShoot('left', { x: 600, y: 400 });
    await arrival();
    // Having fired means that no sign may be found, so both sides are true or false together.
    expect(room.node.getComponentInChildren(SelfSeatTip) === null).toBe(hasFired);
  },
);

test("players see how many shots a neighbour's laser has left", () => {
  hear('PlayerSitDown', { Info: [{ ChairID: 2, UserID: 50, NickName: 'Budi' }] });
  const told = () => textsOf(stage.scene).filter((text) => text === '45' || text === '44');
  hear('SpecialGameRespX', { ChairID: 2, GameType: 13, GameCounts: 45 });
  // The texts are read after each message, since the scene only holds the latest number.
  const steps = [told()];
  hear('ThunderCrashReq', { ChairID: 2, Angle: 0, GameCounts: 44 });
  steps.push(told());
  hear('SpecialGameRespX', { ChairID: 2, GameType: 13, GameOver: 1 });
  expect([...steps, told()]).toEqual([['45'], ['44'], []]);
});
