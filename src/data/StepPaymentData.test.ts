import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { ManualClock } from '#engine/time/ManualClock';
import { G } from '#GameUtils/G';
import { LS } from '#GameUtils/LS';
import { Ui } from '#GameUtils/ports/Ui';
import { PlayerRecord } from './PlayerRecord';
import { StepPaymentData } from './StepPaymentData';
import { loadTables } from './testing/content';
import { UserConfigData } from './UserConfigData';

const { LoginGame, FreeState, ExitRoom, Bankrupt, GetGold, Recharge, Shop } = G.TopupQueneType;
const log: unknown[] = [];
let clock: ManualClock;
/** Pop-ups that aren't needed now, and windows that don't exist. */
let silent: number[] = [];
let missing: number[] = [];
/** Whether the player is doing something else. */
let isBusy = false;

beforeAll(loadTables);
beforeEach(() => {
  clock = ManualClock.install();
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  PlayerRecord.replace({ UserID: 7, Cannon: 100, PropInfo: [], CrabProp: [] });
  UserConfigData.SpreaderConfig = {};
  StepPaymentData.clearTopupQuene();
  StepPaymentData.resetTopupQueneTimes();
  [silent, missing, isBusy, log.length] = [[], [], false, 0];
  let target = 0;
  Ui.mayPopUp = (popup) => !silent.includes(popup);
  Ui.jump = ({ GoTarget }) => {
    target = GoTarget;
  };
  Ui.popUp = (open, done, isQuiet) => {
    if (isQuiet && isBusy) return;
    open();
    const isShown = !missing.includes(target);
    if (isShown) log.push(target);
    done(isShown);
  };
  Ui.toast = (text) => log.push(text);
});

const queued = () => StepPaymentData.allTopupQuene.map((entry) => entry.TriggerValue);

test.each([
  // trigger, cannon, pop-ups that aren't needed now, expected queue
  [LoginGame, 100, [], [12, 21, 20, 16, 14]],
  [LoginGame, 3000, [20], [12, 21, 24, 14]],
  [ExitRoom, 2999, [16], [8, 14]],
  [GetGold, 100, [], [16, 8, 10, 25, 4]],
  [Shop, 100, [], [16, 8, 24, 4]],
  [Shop, 310_000, [], [16, 8, 24, 4]],
  [FreeState, 1000, [], [8, 14]],
  [Bankrupt, 100, [], [8, 4]],
  [Bankrupt, 100, [8], [10, 4]],
  [Bankrupt, 100, [8, 10], [4]],
])('trigger %i with cannon %i and %j silent fills the queue with %j', (trigger, cannon, quiet, expected) => {
  PlayerRecord.setCannon(cannon);
  silent = quiet;
  StepPaymentData.initTopupQuene(trigger);
  expect(queued()).toEqual(expected);
});

test('one of the day comes once a day', () => {
  StepPaymentData.initTopupQuene(FreeState);
  StepPaymentData.onCompeleteTopup();
  clock.play(0.5);
  StepPaymentData.initTopupQuene(FreeState);
  expect([log, queued()]).toEqual([[40008], [14]]);
  StepPaymentData.resetTopupQueneTimes();
  StepPaymentData.initTopupQuene(FreeState);
  expect(queued()).toEqual([8, 14]);
});

test('one opens when the one before has been closed; what was pushed to the front comes first; missing ones are passed over', () => {
  missing = [40017];
  StepPaymentData.initTopupQuene(Shop);
  StepPaymentData.pushTopupQuene({ TriggerValue: 11, writeDB: false }, 0);
  const seen = [];
  for (let i = 0; i < 3; i++) {
    // Two windows that close together.
    StepPaymentData.onCompeleteTopup();
    StepPaymentData.onCompeleteTopup();
    clock.play(2);
    seen.push([log.at(-1), queued()]);
  }
  expect(seen).toEqual([
    [40011, [16, 8, 24, 4]],
    [40008, [24, 4]],
    [40024, [4]],
  ]);
});

test('what greets in the lobby waits until the player has ended something else', () => {
  StepPaymentData.initTopupQuene(LoginGame);
  isBusy = true;
  StepPaymentData.onCompeleteTopup();
  clock.play(1);
  expect([log, queued()]).toEqual([[], [12, 21, 20, 16, 14]]);
  isBusy = false;
  StepPaymentData.onCompeleteTopup();
  clock.play(1);
  expect([log, queued()]).toEqual([[40012], [21, 20, 16, 14]]);
});

test('a greeting that loads slowly comes once, however often it is asked for meanwhile', () => {
  StepPaymentData.initTopupQuene(LoginGame);
  const { popUp } = Ui;
  const loading: (() => void)[] = [];
  Ui.popUp = (...popup) => loading.push(() => popUp(...popup));
  StepPaymentData.onCompeleteTopup();
  clock.play(1);
  StepPaymentData.onCompeleteTopup();
  for (const loaded of loading) loaded();
  clock.play(1);
  expect([log, queued()]).toEqual([[40012], [21, 20, 16, 14]]);
});

test('what was about to open stays away when the player goes elsewhere', () => {
  StepPaymentData.initTopupQuene(Shop);
  StepPaymentData.onCompeleteTopup();
  StepPaymentData.clearTopupQuene();
  clock.play(2);
  expect(log).toEqual([]);
});

test('one that has lost its reason is passed over and may come another time today', () => {
  StepPaymentData.initTopupQuene(FreeState);
  silent = [8];
  StepPaymentData.onCompeleteTopup();
  clock.play(2);
  expect(log).toEqual([40014]);
  silent = [];
  StepPaymentData.initTopupQuene(FreeState);
  expect(queued()).toEqual([8, 14]);
});

test.each([
  [Shop, ['tip_25']],
  [Recharge, []],
  [LoginGame, []],
])('where no window is there, trigger %i is answered with %j', (trigger, said) => {
  missing = [40004, 40008, 40012, 40014, 40017, 40020, 40021, 40024];
  StepPaymentData.initTopupQuene(trigger);
  StepPaymentData.onCompeleteTopup();
  clock.play(4);
  StepPaymentData.onCompeleteTopup();
  expect(log).toEqual(said);
});

test('the steps of the ladder are sold in their order, and their cannon is worn', () => {
  const bought = (FirstRecharge: number[]) => UserConfigData.onReceiveData({ AppendConfig: JSON.stringify({ FirstRecharge }) });
  bought([7002]);
  expect(StepPaymentData.getLastAllData().map(({ id }) => id)).toEqual([7004]);
  StepPaymentData.setPaymentId(7004);
  StepPaymentData.addPaymentId();
  expect([StepPaymentData.getLastAllData().map(({ id }) => id), LS.get(`${G.last_general_paoId}7`)]).toEqual([[7005], '10204']);
  // Another player logs in on this device.
  bought([]);
  expect(StepPaymentData.getLastAllData().map(({ id }) => id)).toEqual([7002]);
});
