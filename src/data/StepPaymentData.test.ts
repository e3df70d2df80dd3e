/*
 * Checks the queue of pop-ups and the ladder of packs against a fake Ui and a clock that is moved
 * by hand. A test fills the queue for an event, calls onCompeleteTopup as if a window had closed,
 * and then plays the clock past the pause of 0.3 seconds, after which the next window opens. The
 * log collects the targets of the windows shown and also the messages, so one comparison covers
 * both.
 */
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
  // The player comes first, because the daily counts are stored under the user's number and the
  // reset below must clear those of player 7. SpreaderConfig must not be null, or initTopupQuene
  // leaves the queue empty.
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
    // Neither open nor done is called here, so a greeting stays in the queue, where popUp has put
    // it back.
    if (isQuiet && isBusy) return;
    // This calls Ui.jump at once, which sets the target that the next line looks up.
    open(async () => {});
    const isShown = !missing.includes(target);
    if (isShown) log.push(target);
    done(isShown);
  };
  Ui.toast = (text) => log.push(text);
  Ui.tellMissing = () => log.push('missing');
});

const queued = () => StepPaymentData.allTopupQuene.map((entry) => entry.TriggerValue);

// Each group adds its first window that may open. For Bankrupt, one group offers 8 and then 10,
// and adds nothing if neither is needed, while 4 comes from another group.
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
])("the event %i with the cannon %i, while the pop-ups %j aren't needed, fills the queue with %j", (trigger, cannon, quiet, expected) => {
  PlayerRecord.setCannon(cannon);
  silent = quiet;
  StepPaymentData.initTopupQuene(trigger);
  expect(queued()).toEqual(expected);
});

test('a pop-up for once a day opens once a day', () => {
  StepPaymentData.initTopupQuene(FreeState);
  StepPaymentData.onCompeleteTopup();
  clock.play(0.5);
  StepPaymentData.initTopupQuene(FreeState);
  // Opening 8 has raised its count to 1, which is its limit, so only 14 is queued until the counts
  // are reset.
  expect([log, queued()]).toEqual([[40008], [14]]);
  StepPaymentData.resetTopupQueneTimes();
  StepPaymentData.initTopupQuene(FreeState);
  expect(queued()).toEqual([8, 14]);
});

test('pop-ups open one after another, one pushed to the front comes first, and missing ones are skipped', () => {
  missing = [40017];
  StepPaymentData.initTopupQuene(Shop);
  StepPaymentData.pushTopupQuene({ TriggerValue: 11, writeDB: false }, 0);
  const seen = [];
  for (let i = 0; i < 3; i++) {
    // Two windows that close together.
    StepPaymentData.onCompeleteTopup();
    // The first call has started the pause, so this one returns early. Otherwise two entries would
    // be used up for one closing.
    StepPaymentData.onCompeleteTopup();
    // Two seconds leave room for a second pause: in the second round, 16 leads to the missing
    // window 40017, and 8 opens after another 0.3 seconds.
    clock.play(2);
    seen.push([log.at(-1), queued()]);
  }
  expect(seen).toEqual([
    [40011, [16, 8, 24, 4]],
    [40008, [24, 4]],
    [40024, [4]],
  ]);
});

test('a greeting in the lobby waits until the player has finished something else', () => {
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

test('a greeting that loads slowly opens only once, even if it is ordered again meanwhile', () => {
  StepPaymentData.initTopupQuene(LoginGame);
  const { popUp } = Ui;
  const loading: (() => void)[] = [];
  Ui.popUp = (...popup) => loading.push(() => popUp(...popup));
  StepPaymentData.onCompeleteTopup();
  clock.play(1);
  // The greeting is still at the front while it loads, so this orders the same entry again. The
  // window then finishes loading during the pause, which removes the entry, and the timer finds it
  // gone and opens nothing.
  StepPaymentData.onCompeleteTopup();
  for (const loaded of loading) loaded();
  clock.play(1);
  expect([log, queued()]).toEqual([[40012], [21, 20, 16, 14]]);
});

test("a pop-up that was about to open doesn't open after the queue was cleared", () => {
  StepPaymentData.initTopupQuene(Shop);
  StepPaymentData.onCompeleteTopup();
  StepPaymentData.clearTopupQuene();
  clock.play(2);
  expect(log).toEqual([]);
});

test('a pop-up that is no longer needed is skipped, and can still open later that day', () => {
  StepPaymentData.initTopupQuene(FreeState);
  silent = [8];
  StepPaymentData.onCompeleteTopup();
  clock.play(2);
  // Window 8 was needed when it was queued, but is checked again after the pause. It is dropped
  // without being counted, which is why it can be queued again below.
  expect(log).toEqual([40014]);
  silent = [];
  StepPaymentData.initTopupQuene(FreeState);
  expect(queued()).toEqual([8, 14]);
});

test.each([
  [Shop, ['missing']],
  [Recharge, []],
  [LoginGame, []],
])('if all windows are missing, the event %i shows the messages %j', (trigger, said) => {
  missing = [40004, 40008, 40012, 40014, 40017, 40020, 40021, 40024];
  StepPaymentData.initTopupQuene(trigger);
  StepPaymentData.onCompeleteTopup();
  clock.play(4);
  // For Shop, the message has already appeared when the last window failed and the queue ran
  // empty. This further call must not repeat it.
  StepPaymentData.onCompeleteTopup();
  expect(log).toEqual(said);
});

test('the steps of the ladder are sold in order, and a cannon among them is put on', () => {
  const bought = (FirstRecharge: number[]) => UserConfigData.onReceiveData({ AppendConfig: JSON.stringify({ FirstRecharge }) });
  bought([7002]);
  expect(StepPaymentData.getLastAllData().map(({ id }) => id)).toEqual([7004]);
  StepPaymentData.setPaymentId(7004);
  // This stores the cannon of step 7004 for player 7 and marks the step as bought without waiting
  // for the server, which opens step 7005.
  StepPaymentData.addPaymentId();
  expect([StepPaymentData.getLastAllData().map(({ id }) => id), LS.get(`${G.last_general_paoId}7`)]).toEqual([[7005], '10204']);
  // Another player logs in on this device.
  bought([]);
  expect(StepPaymentData.getLastAllData().map(({ id }) => id)).toEqual([7002]);
});
