/*
 * Plays the greeting in the lobby with a manual clock and a played server. What the player has
 * been through, such as a login, a room or being thrown out, is set in the shared data before
 * `greet` runs, because the greeting plans its windows from there. `look` then moves the time on,
 * notes each window that it finds and closes it to make room for the next, so the expected lists
 * show the order in which a player sees them. The last tests do the same for the payments of cards
 * and for the seasons, whose windows `look` leaves open.
 */
import '../../wiring';
import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, onTestFinished, test, vi } from 'vitest';
import { Mgr } from '#common/Mgr';
import { isWaiting } from '#common/navigation/overlays';
import { SaiJiInfoDate } from '#common/season/SaiJiInfoDate';
import { arrival, playOn } from '#common/testing/content';
import { enterScene, loadWindows, tapText, textsOf } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { Alert } from '#common/windows/Alert';
import { WinBase } from '#common/windows/WinBase';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import { StepPaymentData } from '#data/StepPaymentData';
import { loadTables } from '#data/testing/content';
import { UserConfigData } from '#data/UserConfigData';
import { UserData } from '#data/UserData';
import { NoHost, useHost } from '#engine/host/Host';
import { Node } from '#engine/Node';
import { reportErrorsTo } from '#engine/report';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { i18nMgr } from '#i18n/i18nMgr';
import { ErrorCodeType } from '#proto/ErrorCodeType';
import Win3SJOver from '../../../resources/Win3/Win3SJOver';
import Win3SJStart from '../../../resources/Win3/Win3SJStart';
import { claimCards } from './claimCards';
import { greet } from './greet';

const day = 86_400;
let clock: ManualClock;

beforeAll(async () => {
  reportErrorsTo(() => {});
  await loadTables();
  await loadWindows();
});
// The shared data outlives a test, so it is put back here: the windows after a login are still
// due, there are no pearls, and the player doesn't come from a room.
beforeEach(() => {
  clock = ManualClock.install();
  playServer({});
  UserData.replace({ UserID: 10000002, Cannon: 100, PropInfo: [], CrabProp: [] });
  UserConfigData.SpreaderConfig = {};
  StepPaymentData.resetTopupQueneTimes();
  UserData.set_first_login(0);
  UserData.setVarFishScore(0);
  GameSceneData.setIsExitRoom(false);
});
afterEach(() => {
  vi.restoreAllMocks();
  // Timers that are still pending get ten seconds to run while their scene exists.
  clock.play(10);
  stage.scene?.destroy();
});

/** Stays in the lobby for some seconds and closes everything that opens by itself. Returns the names of these windows. */
async function look(): Promise<string[]> {
  const seen: string[] = [];
  // Eight rounds of 1.6 seconds make 12.8 seconds. The greeting begins after 0.6 seconds and then
  // looks once a second for the next window. `arrival` lets promises go on between the steps of
  // the clock, as the greeting first awaits the cards.
  for (let i = 0; i < 8; i++) {
    clock.play(1.5);
    await arrival();
    clock.play(0.1);
    // At most one name is noted in a round, though both layers are closed. Awards in layer 3 and
    // messages in layer 4 stay open, so a message makes the result an empty list.
    const name = Mgr.getWin1()?.name ?? Mgr.getWin2()?.name;
    if (name) seen.push(name);
    Mgr.closeWin1();
    Mgr.closeWin2();
  }
  return seen;
}

/**
 * A second call in the same test goes on with the flags that the first has left.
 */
const arrive = () => {
  greet(enterScene());
  return look();
};

describe('with all planned windows available', () => {
  const names = [
    'Win1LuckyMoneyMain',
    'Win1LuckyBag',
    'Win1Activity',
    'Win1SuperVip',
    'Win1GiftShop',
    'Win1newPlayer',
    'Win1NewRedPackets',
    'Win1RealName',
  ];
  // Gives the test something to find in the scene and to close, since `look` doesn't reach the
  // rankings.
  class Rankings extends WinBase {}
  const rankings = { instantiate: () => new Node().addComponent(Rankings).node };
  // Empty nodes are enough for the other windows, because only their names are compared.
  beforeAll(() =>
    loadWindows({
      ...Object.fromEntries(names.map((name) => [`Win1/${name}`, { instantiate: () => new Node() }])),
      'Win1/Win1Rank': rankings,
    }),
  );
  afterAll(() => loadWindows());

  test('after a login and after a room, the windows planned for each open one after the other', async () => {
    expect(await arrive()).toEqual(['Win1LuckyMoneyMain', 'Win1LuckyBag', 'Win1Activity']);
    // The first visit has emptied the queue and marked the login as done, so only the way out of a
    // room plans windows now.
    GameSceneData.setIsExitRoom(true);
    expect(await arrive()).toEqual(['Win1LuckyBag', 'Win1SuperVip', 'Win1Activity']);
    // The first window comes only once a day.
    UserData.set_first_login(0);
    expect(await arrive()).toEqual(['Win1LuckyBag', 'Win1Activity']);
  });

  test('the windows after a login open once, and if a message was in the way, they open when it is closed', async () => {
    greet(enterScene());
    // The message is there before the greeting's 0.6 seconds are over, so the attempts to open a
    // window give up until its button is tapped.
    Alert.alertTxt('tip_203');
    expect(await look()).toEqual([]);
    tapText('game_1357', clock);
    expect(await look()).toEqual(['Win1LuckyMoneyMain', 'Win1LuckyBag', 'Win1Activity']);
    // With an empty queue and no room behind the player, `checkPopview` returns without opening
    // anything.
    expect(await arrive()).toEqual([]);
  });

  test('while a player reads the rankings, which have no layer, the planned windows wait', async () => {
    GameSceneData.setIsExitRoom(true);
    UserData.setVarFishScore(7);
    greet(enterScene());
    Mgr.showWin1Rank();
    // `look` closes the gift shop but not the rankings, so after the first round they alone hold
    // the pearls' message back.
    Mgr.showWin1('Win1GiftShop');
    expect([await look(), Mgr.getWin4()]).toEqual([['Win1GiftShop'], null]);
    const say = vi.spyOn(i18nMgr, '_getLabel');
    // After a reconnection the server settles the account again, without pearls.
    UserData.settle({});
    stage.scene?.getComponentsInChildren(Rankings)[0]?.close();
    await playOn(clock, 2);
    // The 7 was kept when the queue was filled, so the settlement in between doesn't change the
    // text.
    expect(say).toHaveBeenCalledWith('tip_241', ['7']);
    tapText('common_7', clock);
    expect(await look()).toContain('Win1LuckyBag');
  });

  // Without a reason from the server the text is tip_210.
  test.each([
    ['for not firing', undefined, 'tip_210'],
    ['for too much gold', 'tip_204', 'tip_204'],
  ])('a player who was thrown out of a room %s reads why, once, and then the other windows follow', async (_, reason, text) => {
    GameSceneData.setBeKickFromFish(reason);
    greet(enterScene());
    await playOn(clock, 2);
    expect(textsOf(Mgr.getWin4())).toContain(text);
    expect(await look()).toEqual([]);
    tapText('game_1357', clock);
    // Showing the reason also clears the flag, so the next visit doesn't tell it again.
    expect([(await look())[0], GameSceneData.chkIsKickFromFish()]).toEqual(['Win1LuckyMoneyMain', false]);
  });

  test('pearls from a room are announced first, and the other windows wait until the player has left the gift shop', async () => {
    GameSceneData.setIsExitRoom(true);
    UserData.setVarFishScore(7);
    greet(enterScene());
    await playOn(clock, 2);
    tapText('game_20', clock);
    // The shop is the first window seen, and the bag opens only after `look` has closed it.
    expect((await look()).slice(0, 2)).toEqual(['Win1GiftShop', 'Win1LuckyBag']);
  });

  test('a player who must give a real name after a room is asked once', async () => {
    UserConfigData.SpreaderConfig = { realNameMust: 1, realName: 1 };
    UserData.set_first_login(1);
    GameSceneData.setIsExitRoom(true);
    greet(enterScene());
    clock.play(1);
    await arrival();
    // The name is given while the window is open. `checkPopview` returned right after asking for
    // it and planned nothing for the way out of the room, so no other window follows.
    UserData.setIsAuth(true);
    expect(await look()).toEqual(['Win1RealName']);
  });

  test('a player who has come through a friend’s link is invited after all other windows', async () => {
    // The friend's id must differ from the player's own, 10000002, or the link is ignored.
    useHost(Object.assign(new NoHost(), { address: new URL('https://sea.example/play#inviteUid=10000001') }));
    onTestFinished(() => useHost());
    // The offer needs both: no friend is bound yet, and the time for it ends later than now.
    playServer({ SelectRedPackets: () => ({ BindUser: 0, InviteExpireTime: GlobalTimer.getServerTimeM() + day }) });
    UserData.set_is_new(true);
    expect(await arrive()).toEqual(['Win1newPlayer', 'Win1NewRedPackets']);
  });
});

test('cards pay one after the other; a refusal, a missing or an empty answer stops none of the others, and a late answer is still paid', async () => {
  enterScene();
  PlayerRecord.setScore(0);
  // WeekCard has no entry and so gets no answer, while the empty award of GoldCard opens no
  // window.
  const server = playServer({ MonthCard: () => ({ Award: [{ ID: 0, Counts: 5 }] }), GoldCard: () => ({ Award: [] }) });
  // State 1 can be claimed, and state 2 has been claimed.
  for (const set of ['setMonthCardState', 'setGoldCardState', 'setWeekCardState'] as const) UserConfigData[set](1);
  const paid = claimCards();
  clock.play(1);
  await arrival();
  clock.play(0.1);
  // The window with the payment is still open and `claimCards` waits for it, so GoldCard is still
  // at 1.
  expect([PlayerRecord.Score(), textsOf(Mgr.getWin3()).includes('5'), UserConfigData.getGoldCardState()]).toEqual([5, true, 1]);
  Mgr.closeWin3();
  // The 32 seconds are enough for the request of WeekCard to fail, which sets the card from 2 back
  // to 1.
  for (let i = 0; i < 4; i++) {
    clock.play(8);
    await arrival();
  }
  await paid;
  // A card without an answer is claimed again when the player comes back to the lobby.
  expect([UserConfigData.getGoldCardState(), UserConfigData.getWeekCardState(), isWaiting()]).toEqual([2, 1, false]);
  // The request is over, but the listener that it left behind still credits the award: 5 + 7 = 12.
  server.push('WeekCard', { Award: [{ ID: 0, Counts: 7 }] });
  expect([PlayerRecord.Score(), UserConfigData.getWeekCardState()]).toEqual([12, 2]);
  // A card that the server refuses has paid already.
  UserConfigData.setWeekCardState(1);
  // This isn't awaited, because the refusal must come while the request runs. The other two cards
  // are at 2 and are skipped, so it can only meet WeekCard.
  claimCards();
  server.push('OperateError', { ErrorCode: ErrorCodeType.MonthCard_Award_Got });
  expect(UserConfigData.getWeekCardState()).toBe(2);
});

test('a player who is in the lobby when a season ends gets its unclaimed awards, and then sees the new season', async () => {
  await loadWindows({ 'Win3/Win3SJOver': Win3SJOver, 'Win3/Win3SJStart': Win3SJStart });
  SaiJiInfoDate.addEvent();
  const server = playServer({});
  greet(enterScene());
  await look();
  // The lobby has shown the season that has run until now.
  Mgr.closeWin3();
  const award = { Info: [{ ID: 0, Counts: 700 }] };
  server.push('ZhanLingUnclaimedResp', { SeasonID: 3, CfgAward: award, RealAward: award });
  server.push('ZhanLingNewSeasonResp', { SeasonID: 4 });
  // There are two more rounds than windows, to show that neither comes a second time.
  const seen: (string | undefined)[] = [];
  for (let i = 0; i < 4; i++) {
    clock.play(1.5);
    await arrival();
    clock.play(1);
    seen.push(Mgr.getWin3()?.name);
    Mgr.closeWin3();
  }
  expect(seen).toEqual(['Win3SJOver', 'Win3SJStart', undefined, undefined]);
});

test('a season that the server names only when it begins is announced once, even if the page is loaded again', async () => {
  await loadWindows({ 'Win3/Win3SJStart': Win3SJStart });
  const visits = async () => {
    greet(enterScene());
    await look();
    const name = Mgr.getWin3()?.name;
    Mgr.closeWin3();
    return name;
  };
  SaiJiInfoDate.addEvent();
  playServer({}).push('ZhanLingNewSeasonResp', { SeasonID: 5 });
  expect(await visits()).toBe('Win3SJStart');
  // This plays the reload: the season goes back to 2 and the events are connected again, but no
  // second message about season 5 comes.
  SaiJiInfoDate.curSaiJi = 2;
  SaiJiInfoDate.addEvent();
  expect(await visits()).toBeUndefined();
});
