import { afterEach, beforeAll, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { Mgr } from '#common/Mgr';
import { isWaiting } from '#common/navigation/overlays';
import { arrival, useContent } from '#common/testing/content';
import { enterScene, loadWindows, textsOf } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import { UserConfigData } from '#data/UserConfigData';
import { UserData } from '#data/UserData';
import { assets } from '#engine/assets/Assets';
import type { Prefab } from '#engine/assets/Prefab';
import { NoHost, useHost } from '#engine/host/Host';
import { Node } from '#engine/Node';
import { reportErrorsTo } from '#engine/report';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { cardsPay, fetchCardPay } from './cardPay';
import { greet } from './greet';
import { type Greeting, greetings } from './greetings';
import { askForInvitation } from './invitation';

const day = 86_400;
let clock: ManualClock;
const opened: string[] = [];
/** What has something for the player. */
let waiting: string[] = [];

const row = (name: string, more: Partial<Greeting> = {}): Greeting => ({
  name,
  waits: () => waiting.includes(name),
  open: () => opened.push(name),
  ...more,
});
const table = [
  row('kick', { always: true }),
  row('missing', { open: () => Mgr.showWin1('Win1Missing' as 'Win1Mail') }),
  row('sign-in'),
  row('coins'),
];

beforeAll(async () => {
  reportErrorsTo(() => {});
  await loadWindows();
});
beforeEach(() => {
  clock = ManualClock.install();
  opened.length = 0;
  UserData.set_first_login(0);
});
afterEach(() => {
  vi.restoreAllMocks();
  clock.play(10);
  stage.scene?.destroy();
});

/** Comes into the lobby and stays a while. Gives what opened by itself. */
async function arrive(begun?: () => void): Promise<string[]> {
  greet(enterScene(), table);
  begun?.();
  clock.play(3);
  await arrival();
  clock.play(0.1);
  return opened.splice(0);
}

test('a login is greeted with the first thing that waits; a room with nothing but what must be known', async () => {
  waiting = ['missing', 'sign-in', 'coins'];
  expect([await arrive(), await arrive()]).toEqual([['sign-in'], []]);
  waiting.push('kick');
  expect([await arrive(), await arrive()]).toEqual([['kick'], ['kick']]);

  // Each comes once a day.
  waiting = ['sign-in', 'coins'];
  const logIn = () => {
    UserData.set_first_login(0);
    return arrive();
  };
  expect([await logIn(), await logIn()]).toEqual([['coins'], []]);
  clock.pass(day);
  expect(await logIn()).toEqual(['sign-in']);
});

test('who has begun something is left alone, and reads what must be known afterwards', async () => {
  waiting = ['sign-in', 'kick'];
  expect(await arrive(() => Mgr.showWin1('plain' as 'Win1Mail'))).toEqual([]);
  Mgr.closeWin1();
  clock.play(3);
  expect(opened).toEqual(['kick']);
});

test.each([
  ['comes to who waits', () => {}, 'slow'],
  ['leaves alone who has begun something meanwhile', () => Mgr.showWin1('plain' as 'Win1Mail'), 'plain'],
])('a greeting that loads slowly keeps nobody waiting, and %s', async (_whom, begun, stands) => {
  let come = (_window: Prefab) => {};
  useContent({
    prefabs: { 'Win1/slow': new Promise<Prefab>((resolve) => (come = resolve)), 'Win1/plain': { instantiate: () => new Node() } },
  });
  onTestFinished(() => assets.release('prefab:Win1/slow'));
  waiting = ['slow'];
  greet(enterScene(), [row('slow', { open: () => Mgr.showWin1('slow' as 'Win1Mail') })]);
  clock.play(1);
  expect(isWaiting()).toBe(false);
  begun();
  come({ instantiate: () => new Node() });
  await arrival();
  expect(Mgr.getWin1()?.name).toBe(stands);
  await loadWindows();
});

test('who was thrown out of a room reads why, once', () => {
  GameSceneData.setBeKickFromFish();
  greet(enterScene());
  clock.play(2);
  expect(textsOf(Mgr.getWin4())).toContain('tip_210');
  expect(GameSceneData.chkIsKickFromFish()).toBe(false);
});

test('cards pay together; one that is refused, silent or empty holds up nothing, and a late answer is paid', async () => {
  enterScene();
  PlayerRecord.setScore(0);
  const server = playServer({ MonthCard: () => ({ Award: [{ ID: 0, Counts: 5 }] }), GoldCard: () => ({ Award: [] }) });
  UserConfigData.setMonthCardState(1);
  UserConfigData.setGoldCardState(1);
  UserConfigData.setWeekCardState(1);
  const paid = fetchCardPay();
  clock.play(1);
  expect([PlayerRecord.Score(), cardsPay(), isWaiting()]).toEqual([5, false, false]);
  clock.play(8);
  await paid;
  await arrival();
  clock.play(0.1);
  expect(textsOf(Mgr.getWin3())).toContain('5');
  expect(stage.scene?.getChildByName('Toast')).toBeNull();
  server.push('WeekCard', { Award: [{ ID: 0, Counts: 7 }] });
  expect(PlayerRecord.Score()).toBe(12);
});

test('who has come by a friend’s link hears of it once, a newcomer after the first room', () => {
  useHost(Object.assign(new NoHost(), { address: new URL('https://sea.example/play#inviteUid=10000001') }));
  onTestFinished(() => useHost());
  vi.spyOn(PlayerRecord, 'UserID').mockReturnValue(10000002);
  const opens = vi.spyOn(Mgr, 'showWin1').mockResolvedValue();
  playServer({ SelectRedPackets: () => ({ BindUser: 0, InviteExpireTime: GlobalTimer.getServerTimeM() + day }) });
  const all = greetings.filter(({ name }) => name === 'newcomer' || name === 'invitation');
  UserData.set_is_new(true);
  for (let i = 0; i < 3; i++) {
    const lobby = enterScene();
    askForInvitation(lobby);
    greet(lobby, all);
    clock.play(3);
  }
  expect(opens.mock.calls.map(([name]) => name)).toEqual(['Win1newPlayer', 'Win1NewRedPackets']);
});
