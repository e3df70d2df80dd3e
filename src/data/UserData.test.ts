/*
 * Checks what a login, the lobby's queue of windows and the limit on play without a verified name
 * do to the player's data. The stubs for the socket, windows, reports and pop-up queue append to
 * one shared `log`, so a test compares which effects happened and in what order. Before each test
 * player 7 logs in at a fixed time, and the tests then move the clock by hand.
 */
import '../wiring';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { ManualClock } from '#engine/time/ManualClock';
import { LS } from '#GameUtils/LS';
import { Channel } from '#GameUtils/ports/Channel';
import { Ui } from '#GameUtils/ports/Ui';
import { SocketMananger } from '#network/socket/SocketMananger';
import { BagData } from './BagData';
import type { Account } from './PlayerRecord';
import { type PopupEntry, StepPaymentData } from './StepPaymentData';
import { UserConfigData } from './UserConfigData';
import { UserData } from './UserData';

let clock: ManualClock;
let log: unknown[] = [];
let scene = 'ViewMain';
const login = (account: Partial<Account> = {}) => UserData.onReceiveData({ PropInfo: [], CrabProp: [], UserID: 7, ...account });

beforeAll(() => {
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  vi.spyOn(SocketMananger, 'send').mockImplementation((name) => log.push(`send ${name}`) > 0);
  Object.assign(Ui, { scene: () => scene });
  Ui.showWin1 = (name) => log.push(`open ${name}`);
  Object.assign(Channel, { dateReport: ({ sdkName, type }: { sdkName: string; type?: string }) => log.push(`report ${type ?? sdkName}`) });
  Object.assign(StepPaymentData, {
    clearTopupQuene: () => log.push('clear'),
    initTopupQuene: (trigger: number) => log.push(`fill ${trigger}`),
    pushTopupQuene: ({ TriggerValue }: PopupEntry, index = -1) => log.push([TriggerValue, index]),
    resetTopupQueneTimes: () => log.push('new day'),
  });
});
beforeEach(() => {
  clock = ManualClock.install(new Date(2026, 4, 1, 22).getTime());
  scene = 'ViewMain';
  UserConfigData.SpreaderConfig = { realNameMust: 1, realName: 1 };
  login();
  // Drops the entries of the login above, which also uses up player 7's first login of the day.
  log = [];
});

test("a login replaces the player's data and empties the bag, and the first login of a day resets its counters", () => {
  BagData.setItemCnt(10000, 3);
  LS.set('7deepseaBet', 5);
  login({ Score: 9, NickName: 'Anna' });
  expect([log, BagData.getItemCnt(10000), LS.get('7deepseaBet'), UserData.NickName()]).toEqual([['report sdw'], 0, '5', 'Anna']);
  // From 22:00 this reaches midnight, so the next login falls on a new day after only two hours.
  clock.pass(2 * 3600);
  login();
  expect([log.slice(1), LS.get('7deepseaBet'), UserData.Score()]).toEqual([['new day', 'report sdw'], '0', 0]);
  login({ UserID: 8 });
  expect(log.slice(3)).toEqual(['new day', 'report sdw']);
  expect(UserData.UserID()).toBe(8);
});

// In the third row no windows were shown yet, but a new player still gets the welcome function
// instead of the filled queue. The real-name pop-up, 11, goes to position 0, ahead of the welcome,
// and the last row queues it although the windows were seen.
test.each([
  // realNameMust, account, whether the login's windows were shown before, expected queue
  [0, {}, 0, ['clear', 'fill 1', 'send LoginBroastcastMsg']],
  [0, {}, 1, ['clear']],
  [0, { IsNew: true }, 0, ['clear', [expect.any(Function), -1]]],
  [1, { IsNew: true }, 0, ['clear', [expect.any(Function), -1], [11, 0]]],
  [1, { IsAuth: true }, 1, ['clear']],
  [1, {}, 1, ['clear', [11, 0]]],
])(
  'the windows that open in the lobby, with the real-name switch %i, the player %j, and earlier windows seen: %i',
  (realNameMust, account, seen, queued) => {
    // A 0 from the server counts as a value, so `findCfg` doesn't fall back to the built-in
    // switch.
    UserConfigData.SpreaderConfig = { realNameMust };
    UserData.replace({ PropInfo: [], CrabProp: [], ...account });
    UserData.set_first_login(seen);
    UserData.InitSetpPopWindows();
    expect(log).toEqual(queued);
  },
);

// The time runs out in all three cases, because the countdown ignores verification and scene; only
// the request depends on them. Of 3700 seconds, 100 are left after the first hour and the next 300
// use them up. A later message with 5 seconds starts the countdown again.
test.each([
  ['the name is requested when the time is over', {}, 'ViewMain', ['open Win1RealName']],
  ["players with a verified name aren't asked", { IsAuth: true }, 'ViewMain', []],
  ["players aren't asked in the login scene", {}, 'ViewLogin', []],
])('playing without a verified name: %s', (_, account, where, asked) => {
  scene = where;
  login({ NoAuthLeftGameTime: 3700, ...account });
  log = [];
  clock.play(3600, 20);
  expect([log, UserData.getAuthLeftTime() > 0]).toEqual([[], true]);
  clock.play(300, 20);
  expect([log, UserData.getAuthLeftTime()]).toEqual([asked, 0]);
  UserData.UnAuthyLeftGameTimeInLoginResp({ LeftTime: 5 });
  clock.play(10, 20);
  expect(log).toEqual([...asked, ...asked]);
});

test('if the time without a verified name ends while a scene is loading, the name is requested in that scene', () => {
  login({ NoAuthLeftGameTime: 3 });
  log = [];
  // An empty scene stands for loading: the 3 seconds run out, but the window waits.
  scene = '';
  clock.play(10, 20);
  expect(log).toEqual([]);
  scene = 'ViewFishing';
  clock.play(1, 20);
  expect(log).toEqual(['open Win1RealName']);
});

test('some values have limits, defaults or side effects', () => {
  login({ Cannon: 0 });
  log = [];
  // Three calls give one report, so setting the same number of tickets again stays silent.
  for (const tickets of [0, 6, 6]) UserData.setLottery(tickets);
  expect(log).toEqual(['report onLotteryChange']);
  UserData.setOnlineTime(9001);
  expect([
    UserData.Cannon(),
    UserData.getOnlineTime(),
    UserData.getUserDataByKey('onlineTime'),
    UserData.getUserDataByKey('Lottery'),
  ]).toEqual([10, 9000, 9000, 6]);
  // The second settlement names neither value: `FishScore` keeps its 9, while `VarFishScore` falls
  // back to 0.
  UserData.settle({ FishScore: 9, VarFishScore: 7 });
  UserData.settle({ Score: 5 });
  expect([UserData.FishScore(), UserData.VarFishScore()]).toEqual([9, 0]);
  UserData.addCrabInfo(10152, 1);
  expect(UserData.getCrabInfo()).toBeUndefined();
  UserData.setCrabInfo([0, 1, 0, 0, 0]);
  UserData.addCrabInfo(10152, 2);
  expect(UserData.getCrabInfo()).toEqual([0, 3, 0, 0, 0]);
  UserData.setOnlineAwardList(2, true);
  UserData.setOnlineAwardList(6);
  expect(UserData.getOnlineAwardList()).toEqual([0, 1, 3, 4, 5, 6]);
  // `replace` swaps the whole record, so the old values are spread in first to keep `Lottery` at
  // 6.
  UserData.replace({ ...UserData.all(), Score: 12, NickName: 'Bert' });
  expect([UserData.Score(), UserData.NickName(), UserData.Lottery()]).toEqual([12, 'Bert', 6]);
});
