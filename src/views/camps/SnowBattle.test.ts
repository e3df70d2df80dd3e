/*
 * Runs the battle's windows against a fake server and judges them by which window is open, which
 * texts it shows and whether the red point is lit. Each test installs a manual clock, enters a
 * scene, sets the server's answers and opens a window, in that order; playOn then moves time on so
 * that answers can arrive. Where a later answer must differ, the reply reads a local variable that
 * the test changes before it calls refresh.
 */
import { afterEach, beforeAll, expect, test } from 'vitest';
import { showWin3AlertDrop } from '#common/items/awards';
import { Mgr } from '#common/Mgr';
import { RedPointManager } from '#common/redPoints/RedPointManager';
import { playOn } from '#common/testing/content';
import { enterScene, loadWindows, tapText, textsOf } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { loadTables } from '#data/testing/content';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { CommandManager } from '#network/message/CommandManager';
import { decided, running } from '#rules/camps';
import Win1XunShouDaZuoZhan, { answers } from '../../../resources/Win1/Win1XunShouDaZuoZhan';
import Win2DEBet from '../../../resources/Win2/Win2DEBet';
import Win2DEjoin from '../../../resources/Win2/Win2DEjoin';
import Win2DErank from '../../../resources/Win2/Win2DErank';
import Win2XSDZZLiBao from '../../../resources/Win2/Win2XSDZZLiBao';
import { SnowBattle } from './SnowBattle';

beforeAll(async () => {
  await loadTables();
  await loadWindows({
    'Win1/Win1XunShouDaZuoZhan': Win1XunShouDaZuoZhan,
    'Win2/Win2DEBet': Win2DEBet,
    'Win2/Win2DEjoin': Win2DEjoin,
    'Win2/Win2DErank': Win2DErank,
    'Win2/Win2XSDZZLiBao': Win2XSDZZLiBao,
  });
});
afterEach(() => stage.scene?.destroy());

// Code 1 shows the message game_1332 and no question. Code 4 isn't 0 either, yet it still leads to
// the question, so a nonzero code alone must not stop the player.
test.each([
  [0, true],
  [1, false],
  [4, true],
])('a player who wants to steal from the other camp is asked first, unless the server refuses (%i)', async (ResCode, isAsked) => {
  const clock = ManualClock.install();
  enterScene();
  playServer({ ...answers, DDSnowmanQueryStealResp: () => ({ ResCode, CanStealScore: [10, 20] }) });
  Mgr.showWin1('Win1XunShouDaZuoZhan');
  await playOn(clock, 1);
  void Mgr.getWin1()?.getComponent(SnowBattle)?.onSteal();
  await playOn(clock, 1);
  expect([Mgr.getWin4() !== null, textsOf(stage.scene).includes('game_1332')]).toEqual([isAsked, !isAsked]);
});

test('players who buy swords before they have joined a camp see what they have bought', async () => {
  const clock = ManualClock.install();
  enterScene();
  // With CampState 0, an answer makes the battle open Win2DEjoin unless another window is open as
  // Win2 or Win3. Without that check, the question for a camp would replace the packs.
  playServer({ ...answers, DoubleDanInfoReq: (asked) => ({ ...answers.DoubleDanInfoReq?.(asked), CampState: 0 }) });
  Mgr.showWin1('Win1XunShouDaZuoZhan');
  await playOn(clock, 3);
  const before = Mgr.getWin2()?.name;
  Mgr.showWin2('Win2XSDZZLiBao');
  await playOn(clock, 1);
  // Finding the 7 in Win3 at the end proves that this window has survived the notification below.
  showWin3AlertDrop([{ ID: 0, Counts: 7 }], null, false);
  LNotificationCenter.postNotification(NotifyKey.ON_CURRENCY_RECHARGE_SUCCESS, 74);
  await playOn(clock, 1);
  expect([before, Mgr.getWin2()?.name, textsOf(Mgr.getWin3()).includes('7')]).toEqual(['Win2DEjoin', 'Win2XSDZZLiBao', true]);
});

// While the battle runs, 50 points are enough and 49 aren't. After the decision only
// CampAwardGotState counts, so the last row stays dark in spite of its 50 points.
test.each([
  ['has points to give', { UserScore: 50 }, true],
  ['has too few points to give', { UserScore: 49 }, false],
  ['can claim the award of the camp', { ActivityState: decided, CampAwardGotState: 1 }, true],
  ['has claimed the award of the camp', { ActivityState: decided, CampAwardGotState: 2, UserScore: 50 }, false],
])('the button of the battle has a red point if the player %s', async (_what, state, isLit) => {
  const clock = ManualClock.install();
  enterScene();
  playServer({ ...answers, DoubleDanInfoReq: (asked) => ({ ...answers.DoubleDanInfoReq?.(asked), ...state }) });
  // Starts from the opposite state, so that the test can't pass unless the window sets the point
  // itself.
  RedPointManager.productPointInfo('xsdzz', !isLit);
  Mgr.showWin1('Win1XunShouDaZuoZhan');
  await playOn(clock, 1);
  expect(RedPointManager.getRedState('xsdzz')).toBe(isLit);
});

test('the rankings name the camp’s beast even if the server fills in a 0 for the first one', async () => {
  const clock = ManualClock.install();
  enterScene();
  // The fallback must catch 0 and not just a missing id: 0 becomes 1, and the title begins with
  // the name of beast 1.
  playServer({ ...answers, DoubleDanInfoReq: (asked) => ({ ...answers.DoubleDanInfoReq?.(asked), RedShenShouID: 0 }) });
  Mgr.showWin1('Win1XunShouDaZuoZhan');
  await playOn(clock, 1);
  Mgr.getWin1()?.getComponent(SnowBattle)?.onList(undefined, '1');
  await playOn(clock, 1);
  expect(textsOf(Mgr.getWin2())).toContain('CfgConfig1116 tip_279');
});

test('at the deadline the windows that the battle has opened close, like the one that sells swords', async () => {
  const clock = ManualClock.install();
  enterScene();
  // The battle notices the deadline by comparing two answers, so it must receive a running one
  // before this changes.
  let ActivityState: number = running;
  playServer({ ...answers, DoubleDanInfoReq: (asked) => ({ ...answers.DoubleDanInfoReq?.(asked), ActivityState }) });
  Mgr.showWin1('Win1XunShouDaZuoZhan');
  await playOn(clock, 1);
  Mgr.showWin2('Win2XSDZZLiBao');
  await playOn(clock, 1);
  const before = Mgr.getWin2()?.name;
  ActivityState = decided;
  Mgr.getWin1()?.getComponent(SnowBattle)?.refresh();
  await playOn(clock, 1);
  expect([before, Mgr.getWin2(), Mgr.getWin1()?.name]).toEqual(['Win2XSDZZLiBao', null, 'Win1XunShouDaZuoZhan']);
});

test('nobody is asked for a camp any more as soon as the battle knows it, even if the answer to joining was lost', async () => {
  const clock = ManualClock.install();
  enterScene();
  let CampState = 0;
  playServer({ ...answers, DoubleDanInfoReq: (asked) => ({ ...answers.DoubleDanInfoReq?.(asked), CampState }) });
  Mgr.showWin1('Win1XunShouDaZuoZhan');
  await playOn(clock, 3);
  const before = Mgr.getWin2()?.name;
  // Only the server's state changes, as if joining had succeeded without its answer arriving. The
  // step from 0 to 1 between two answers closes the window.
  CampState = 1;
  Mgr.getWin1()?.getComponent(SnowBattle)?.refresh();
  await playOn(clock, 1);
  expect([before, Mgr.getWin2()]).toEqual(['Win2DEjoin', null]);
});

test('if the answer to giving points is lost, the window with the old number of points closes', async () => {
  const clock = ManualClock.install();
  enterScene();
  const server = playServer({ ...answers, DDSnowmanInputScoreReq: undefined });
  Mgr.showWin1('Win1XunShouDaZuoZhan');
  await playOn(clock, 1);
  Mgr.getWin1()?.getComponent(SnowBattle)?.onBtnZhuli();
  await playOn(clock, 1);
  const before = Mgr.getWin2()?.name;
  tapText('game_1338', clock);
  await playOn(clock, 0.3);
  // The request must have left before the connection breaks, or the closed window would prove
  // nothing about a lost answer.
  const asked = server.take().some(([name]) => name === 'DDSnowmanInputScoreReq');
  // Reconnecting makes the waiting request fail. Its handler closes the window and throws the
  // error on, so the light for given points never flies.
  LNotificationCenter.postNotification(CommandManager.findMsg('ClientSocketReconnected').key);
  await playOn(clock, 1);
  expect([before, asked, Mgr.getWin2()]).toEqual(['Win2DEBet', true, null]);
});

test('a ranking that comes in two answers is shown as a whole, and only once', async () => {
  const clock = ManualClock.install();
  enterScene();
  // With RankOver 0 the row has place 1 and more is to come; with 1 it has place 2 and completes
  // the list.
  const part = (NickName: string, RankOver: number) => ({ RankData: [{ RankID: 1 + RankOver, NickName, InputCampScore: 50 }], RankOver });
  const server = playServer({ DDSnowmanRankInfoReq: () => part('Anna', 0) });
  Mgr.showWin2('Win2DErank', (_window, ranks) => ranks.setActiveInfo('red', 0));
  const names = async () => {
    await playOn(clock, 1);
    return textsOf(Mgr.getWin2()).filter((text) => /^[AB]/.test(text));
  };
  expect(await names()).toEqual([]);
  // The connection is lost before the second one arrives.
  LNotificationCenter.postNotification(CommandManager.findMsg('ClientSocketReconnected').key);
  // Anna's row has now come twice. As it has place 1, the list began anew with it; otherwise she
  // would be listed twice below.
  expect(await names()).toEqual([]);
  server.push('DDSnowmanRankInfoReq', part('Ben', 1));
  expect(await names()).toEqual(['Anna', 'Ben']);
});
