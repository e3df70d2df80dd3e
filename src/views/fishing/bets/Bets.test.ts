/*
 * Plays server messages into a simulated fishing room and checks what bets on toads and duels do
 * to the score, the windows, the sounds and the requests. A test opens a room, gives it the player
 * and the server, sits down, and only then lets messages arrive. Windows load asynchronously, so
 * waiting for arrivals alternates with playing the clock. The bets' state and the player's VIP
 * level live outside the room, so tests for which the level matters set it themselves.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { Mgr } from '#common/Mgr';
import { loseAll } from '#common/page/requests';
import { arrival } from '#common/testing/content';
import { enterScene, textsOf } from '#common/testing/scene';
import { PlayerRecord } from '#data/PlayerRecord';
import { bets } from '#data/room/bets';
import { GameSceneData } from '#data/room/GameSceneData';
import { assets } from '#engine/assets/Assets';
import { stage } from '#engine/Stage';
import { AudioManager } from '#GameUtils/AudioManager';
import { SocketMananger } from '#network/socket/SocketMananger';
import { GreatFish } from '#rules/GreatFish';
import { duelBet, duelists, toadBet } from '#rules/room/bets';
import banner from '../../../../resources/Prefabs/bets/banner';
import CoinEffect from '../../../../resources/Prefabs/CoinEffect';
import Win1BossFighting from '../../../../resources/Win1/Win1BossFighting';
import Win1FiveColorFish from '../../../../resources/Win1/Win1FiveColorFish';
import Win2FiveColorFishReward from '../../../../resources/Win2/Win2FiveColorFishReward';
import Win2QuillonRecord from '../../../../resources/Win2/Win2QuillonRecord';
import { ModuleFishUInfoLayer } from '../seats/ModuleFishUInfoLayer';
import { hear, openRoom, own, prepareRooms, sitDown } from '../testing/openRoom';
import { BetBanner } from './BetBanner';
import { DuelFighter } from './DuelFighter';
import { Win1BossFighting as Duel } from './Win1BossFighting';
import { Win1FiveColorFish as Toad } from './Win1FiveColorFish';
import { Win2FiveColorFishReward as Reward } from './Win2FiveColorFishReward';

beforeAll(async () => {
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  vi.spyOn(assets, 'preload').mockImplementation(() => {});
  // Requests go nowhere, so each answer has to be played in with `hear`. The stub stays in place
  // for all the tests, and its list of calls grows from one to the next.
  vi.spyOn(SocketMananger, 'send').mockImplementation(() => {});
  // The invitations `duelComes` and `toadComes` aren't needed here: they appear only if exactly 40
  // or 30 seconds are left, and the tests here start bets with 25 at most.
  await prepareRooms({
    'Prefabs/bets/banner': banner,
    'Prefabs/CoinEffect': CoinEffect,
    'Win1/Win1BossFighting': Win1BossFighting,
    'Win1/Win1FiveColorFish': Win1FiveColorFish,
    'Win2/Win2FiveColorFishReward': Win2FiveColorFishReward,
    'Win2/Win2QuillonRecord': Win2QuillonRecord,
  });
});

// Otherwise the windows would wait forever for the clock of an earlier test.
beforeEach(loseAll);

// Sitting down again stands for the reconnect. It sets `bets.kind` to 0, and only a new
// `FiveColourBetStateResp` brings the kind back.
test('bets that ended while the connection was lost are forgotten, and those that are still open are known again', () => {
  openRoom({ Level: 3 }).room.setParams({ UserID: own, ServerID: 103 });
  const begun = { BetType: toadBet, LeftTime: 20 };
  sitDown();
  hear('FiveColourBetStateResp', begun);
  sitDown();
  expect(bets.kind).toBe(0);
  hear('FiveColourBetStateResp', begun);
  expect(bets.kind).toBe(toadBet);
});

// The first stake is 200,000 here, so two bets leave 900,000 - 2 * 200,000 = 500,000. No window of
// bets is open: `Bets` itself takes the stakes from the purse. The missing `ResCode` counts as
// success.
test("the player's seat shows what is left after each bet", () => {
  openRoom({ Level: 4 }).room.setParams({ UserID: own, ServerID: 104 });
  sitDown({ UserScore: [900_000, 0, 0, 0] });
  hear('FiveColourBetStateResp', { BetType: toadBet, LeftTime: 20 });
  for (const ElementID of [1, 2]) hear('FiveColourBetReq', { UserID: own, ElementID, BetID: 1 });
  expect(textsOf(stage.scene)).toContain('500,000');
});

// Without an element the reward still opens, because the banner's callback gives up only if there
// is neither an element nor a win. The player starts with 500, so one payment gives 500 + 400 + 50
// = 950, and a second one would give 1,400.
test.each([2, undefined])('coins rain before the win from a toad of element %s is paid, and it is paid once', async (ElementID) => {
  const { room, clock } = openRoom({ Level: 4 });
  room.setParams({ UserID: own, ServerID: 104 });
  sitDown();
  const pass = async (seconds: number) => {
    // Goes second by second, because what one second of the clock starts to load has to arrive
    // before the next one can use it.
    for (let i = 0; i < seconds; i++) {
      await arrival();
      clock.play(1, 20);
    }
  };
  PlayerRecord.setVipLevel(2);
  hear('FiveColourBetStateResp', { BetType: toadBet, LeftTime: 20 });
  hear('FiveColourAwardResp', { ElementID, BetAward: 400, ExtraAward: 50 });
  await pass(12);
  const reward = Mgr.getWin2()?.getComponentInChildren(Reward);
  // The second click comes while the coins still rain and must not pay again.
  reward?.onBtnClick();
  reward?.onBtnClick();
  await pass(2);
  // Two seconds after the clicks the window must still stand. It may be gone only after the four
  // seconds that follow.
  const stands = Mgr.getwinName()[1];
  await pass(4);
  expect([stands, Mgr.getwinName()[1], GameSceneData.getPlayerScore(0)]).toEqual(['Win2FiveColorFishReward', null, 950]);
});

// Level 2 is the lowest that may bet. Below it `canBet` is false, so the result is settled without
// a banner. No duel window is open, so `bets.isWatched` is false and the duel's result isn't held
// back for one.
test.each([
  [1, duelBet, false],
  [2, duelBet, true],
  [1, toadBet, false],
  [2, toadBet, true],
])('players of VIP level %i see how bets of kind %i end: %s', async (vip, BetType, isTold) => {
  const { room, clock } = openRoom({ Level: 4 });
  room.setParams({ UserID: own, ServerID: 104 });
  sitDown();
  PlayerRecord.setVipLevel(vip);
  hear('FiveColourBetStateResp', { BetType, LeftTime: 20 });
  hear('FiveColourAwardResp', { ElementID: 0 });
  for (let i = 0; i < 2; i++) {
    clock.play(1, 20);
    await arrival();
  }
  expect(Boolean(stage.scene?.getComponentInChildren(BetBanner))).toBe(isTold);
});

test("the number at the player's seat changes as soon as a bet is placed, and when a star post was opened", () => {
  const { room, clock } = openRoom({ Level: 4 });
  room.setParams({ UserID: own, ServerID: 104 });
  sitDown({ UserScore: [900_000, 0, 0, 0] });
  const shown = () => stage.scene?.getComponentInChildren(ModuleFishUInfoLayer)?.seats[0]?.plate.text1.string;
  hear('FiveColourBetStateResp', { BetType: toadBet, LeftTime: 20 });
  hear('FiveColourBetReq', { ResCode: 0, UserID: own, ElementID: 1, BetID: 1 });
  clock.play(1, 20);
  // Has to be read before the star post is heard, as the label shows only the current sum: 900,000
  // - 200,000 = 700,000, then 50,000 more.
  const before = shown();
  hear('XuanWuOpenXingTieReq', { ResCode: 0, FishID: 6210, AwardScore: 50_000 });
  clock.play(1, 20);
  expect([before, shown()]).toEqual(['700,000', '750,000']);
});

test('coins of other players fly for each stake, but only once at the same time', async () => {
  const { room, clock } = openRoom({ Level: 4 });
  room.setParams({ UserID: own, ServerID: 104 });
  sitDown();
  hear('FiveColourBetStateResp', { BetType: toadBet, LeftTime: 20 });
  Mgr.showWin1('Win1FiveColorFish');
  await arrival();
  clock.play(1, 20);
  // Replaced only once the window is open, so that sounds from its opening don't count. After
  // that, one sound stands for one flight of coins, since `lay` returns before the sound if the
  // same stake is already flying.
  const heard = vi.spyOn(AudioManager, 'sound').mockReturnValue();
  const bet = (...stakes: number[]) => {
    for (const BetID of stakes) hear('FiveColourBetReq', { ResCode: 0, UserID: own + 1, ElementID: 1, BetID });
    return heard.mock.calls.length;
  };
  // The second bet of stake 1 finds its coins in the air and stays silent, while stake 2 has a
  // flight of its own: two sounds for three bets.
  const first = bet(1, 1, 2);
  // The flight takes 0.35 seconds, so it ends within this second. The wait then lets its promise
  // remove the stake from `flying`, and the next bet of stake 1 is the third sound.
  clock.play(1, 20);
  await arrival();
  expect([first, bet(1)]).toEqual([2, 3]);
  heard.mockRestore();
});

test('the window of bets that ended while the connection was lost closes, and the window of those that are still open stays', async () => {
  const { room, clock } = openRoom({ Level: 4 });
  room.setParams({ UserID: own, ServerID: 104 });
  sitDown();
  const begun = { BetType: toadBet, LeftTime: 20 };
  // Two seconds are enough for the window's check, which comes one second after the scene and
  // closes the window if `bets.kind` is no longer its own.
  const pass = async () => {
    for (let i = 0; i < 2; i++) {
      await arrival();
      clock.play(1, 20);
    }
    return Mgr.getwinName()[0];
  };
  hear('FiveColourBetStateResp', begun);
  Mgr.showWin1('Win1FiveColorFish');
  await pass();
  sitDown();
  // Comes within the second before that check, so the kind matches again and the window stays.
  // After the next `sitDown` nothing is announced, and it closes.
  hear('FiveColourBetStateResp', begun);
  const goesOn = await pass();
  sitDown();
  expect([goesOn, await pass()]).toEqual(['Win1FiveColorFish', null]);
});

// The fighters' entrance is heard only if more than 10 seconds are left, and the countdown only
// when the window sees exactly 3 left. With 20 both happen, with 8 only the countdown, and with 2
// that moment has passed before the window opens.
test.each([
  [20, ['BOSSZB_dengchangmp3', 'BOSSZB_count_down']],
  [8, ['BOSSZB_count_down']],
  [2, []],
])('when bets on a duel close in %i seconds, its window plays the sounds %j', async (LeftTime, expected) => {
  const { room, clock } = openRoom({ Level: 4 });
  room.setParams({ UserID: own, ServerID: 104 });
  sitDown();
  const heard = vi.spyOn(AudioManager, 'sound').mockReturnValue();
  hear('FiveColourBetStateResp', { BetType: duelBet, LeftTime });
  Mgr.showWin1('Win1BossFighting');
  await arrival();
  clock.play(1, 20);
  // The fighters enter only when this message tells who they are, so the entrance sound depends on
  // it.
  hear('FiveColourBetInfoResp', { Info: [{ ElementID: 1, BossID: 1 }] });
  clock.play(LeftTime, 20);
  const names = heard.mock.calls.map(([name]) => String(name).replace('effect/', ''));
  heard.mockRestore();
  expect(names.filter((name) => name.startsWith('BOSSZB'))).toEqual(expected);
});

test('each fighter stands on the card of its side, in whatever order the server lists them', async () => {
  const { room, clock } = openRoom({ Level: 4 });
  room.setParams({ UserID: own, ServerID: 104 });
  sitDown();
  hear('FiveColourBetStateResp', { BetType: duelBet, LeftTime: 20 });
  Mgr.showWin1('Win1BossFighting');
  await arrival();
  clock.play(1, 20);
  const shows = vi.spyOn(DuelFighter.prototype, 'show');
  const [blue, red] = [3, 5];
  // Element 3 belongs to neither fighter and must be passed over. The card on the left looks for
  // element 1 and gets boss 3, the one on the right looks for element 2 and gets boss 5.
  hear('FiveColourBetInfoResp', { Info: [{ ElementID: 3 }, { ElementID: 2, BossID: red }, { ElementID: 1, BossID: blue }] });
  expect(shows.mock.calls).toEqual([blue, red].map((boss) => [duelists[boss - 1]]));
  shows.mockRestore();
});

test('watching a duel switches off automatic fire; its end waits until both fighters have arrived, and closes the chart', async () => {
  const { room, clock } = openRoom({ Level: 4 });
  room.setParams({ UserID: own, ServerID: 104 });
  sitDown();
  room.room.cannon.doAutoShoot(true);
  // With no time left the fighters skip their drop into the ring, so they stand as soon as the
  // window knows them, without any wait for animations.
  hear('FiveColourBetStateResp', { BetType: duelBet, LeftTime: 0 });
  Mgr.showWin1('Win1BossFighting');
  await arrival();
  clock.play(1, 20);
  const duel = Mgr.getWin1()?.getComponentInChildren(Duel);
  duel?.onChart();
  await arrival();
  const seen = () => [duel?.duizhanAni.node.active, Mgr.getwinName()[1]];
  hear('FiveColourAwardResp', { ElementID: 1 });
  expect(seen()).toEqual([false, 'Win2QuillonRecord']);
  // Completes what the fight needs: the result is already kept, and now both stand. The fight
  // closes the chart and shows its first effect before it waits for anything, so the clock needn't
  // run before the check.
  hear('FiveColourBetInfoResp', { Info: [{ ElementID: 1, BossID: 1 }] });
  expect([...seen(), room.room.cannon.isAutoShoot]).toEqual([true, null, false]);
});

test('the window of bets stays open until the result comes, even while the toad is hunted, and then closes together with its chart', async () => {
  const { room, clock } = openRoom({ Level: 4 });
  room.setParams({ UserID: own, ServerID: 104 });
  sitDown();
  hear('FiveColourBetStateResp', { BetType: toadBet, LeftTime: 5 });
  Mgr.showWin1('Win1FiveColorFish');
  const stand = async () => {
    await arrival();
    // Eight seconds are more than the five for which bets are open, so from the first look on the
    // window stands only because the result is still missing.
    clock.play(8, 20);
    return Mgr.getwinName().slice(0, 2);
  };
  const seen = [await stand()];
  hear('FishOut', { Info: { ID: 1, KindID: GreatFish.ColorfulToad, Path: 75, LifeTime: 20 } });
  Mgr.getWin1()?.getComponentInChildren(Toad)?.onChart();
  seen.push(await stand());
  // Has neither an element nor a win, so no reward window takes the place of the chart.
  hear('FiveColourAwardResp', {});
  expect([...seen, await stand()]).toEqual([
    ['Win1FiveColorFish', null],
    ['Win1FiveColorFish', 'Win2QuillonRecord'],
    [null, null],
  ]);
});

test('while the connection hangs, further taps on a card place no more bets', async () => {
  const { room, clock } = openRoom({ Level: 4 });
  room.setParams({ UserID: own, ServerID: 104 });
  sitDown();
  hear('FiveColourBetStateResp', { BetType: toadBet, LeftTime: 25 });
  Mgr.showWin1('Win1FiveColorFish');
  await arrival();
  clock.play(1, 20);
  const { send } = SocketMananger;
  // Forgets the requests of earlier tests, because `tap` returns the number of all bets sent so
  // far.
  vi.mocked(send).mockClear();
  const tap = (seconds: number) => {
    Mgr.getWin1()?.getComponentInChildren(Toad)?.onBtnBet(null, '1');
    clock.play(seconds, 20);
    return vi.mocked(send).mock.calls.filter(([name]) => name === 'FiveColourBetReq').length;
  };
  // The second tap comes 0.2 seconds after the first and is sent. At the third, the first bet has
  // waited 2.2 seconds, more than the limit of one second, so the count stays at 2.
  const hanging = [tap(0.2), tap(2), tap(2), tap(2)];
  // Each answer removes only the oldest waiting bet. After a single one the second bet, by now 6
  // seconds old, would still block the next tap.
  for (let i = 0; i < 2; i++) hear('FiveColourBetReq', { UserID: own, ElementID: 1, BetID: 1 });
  expect([...hanging, tap(0.2)]).toEqual([1, 2, 2, 2, 3]);
});

test('a player who leaves the table before the result was shown sees no wheel in the lobby', async () => {
  const { room, clock } = openRoom({ Level: 4 });
  room.setParams({ UserID: own, ServerID: 104 });
  sitDown();
  PlayerRecord.setVipLevel(2);
  hear('FiveColourBetStateResp', { BetType: toadBet, LeftTime: 20 });
  hear('FiveColourAwardResp', { ElementID: 2, BetAward: 400 });
  await arrival();
  clock.play(1, 20);
  // Leaves while the banner's turn isn't over. Its callback may still run, but finds the room's
  // control no longer valid and opens no reward.
  enterScene();
  for (let i = 0; i < 3; i++) {
    await arrival();
    clock.play(1, 20);
  }
  expect(Mgr.getWin2()).toBe(null);
});

test('the window of bets closes if their result came while it was loading', async () => {
  const { room, clock } = openRoom({ Level: 4 });
  room.setParams({ UserID: own, ServerID: 104 });
  sitDown();
  hear('FiveColourBetStateResp', { BetType: toadBet, LeftTime: 0 });
  // Sets `bets.kind` to 0 before the window exists, so the window never hears the result. It
  // notices on loading that bets had been announced, and checks the kind one second later.
  hear('FiveColourAwardResp', {});
  Mgr.showWin1('Win1FiveColorFish');
  for (let i = 0; i < 3; i++) {
    await arrival();
    clock.play(1, 20);
  }
  expect(Mgr.getWin1()).toBe(null);
});

test('a result after a reconnect is about the same bets as before, even if the server does not announce them again', async () => {
  const { room, clock } = openRoom({ Level: 4 });
  room.setParams({ UserID: own, ServerID: 104 });
  sitDown();
  hear('FiveColourBetStateResp', { BetType: duelBet, LeftTime: 20 });
  // Clears `bets.kind`, but `Bets` also remembers the latest kind, by which it still treats the
  // result as that of a duel.
  sitDown();
  PlayerRecord.setVipLevel(2);
  const tells = vi.spyOn(BetBanner.prototype, 'duel');
  hear('FiveColourAwardResp', { ElementID: 1, BetAward: 400 });
  await arrival();
  clock.play(1, 20);
  expect(tells).toHaveBeenCalledOnce();
  tells.mockRestore();
});

test('a refused star post pays nothing, even if the server repeats what was found in it before', () => {
  openRoom({ Level: 4 }).room.setParams({ UserID: own, ServerID: 104 });
  sitDown();
  hear('XuanWuOpenXingTieReq', { ResCode: 3, FishID: 6210, AwardScore: 50_000 });
  // 500 is what the player sat down with. Had the refused post been paid, it would be 50,500.
  expect(GameSceneData.getPlayerScore(0)).toBe(500);
});
