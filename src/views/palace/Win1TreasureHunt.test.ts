/*
 * Checks the treasure hunt window against a scripted server: when it may be closed, what a second
 * tap does, and whose figures count in the end. Each test installs its own clock and scene and
 * starts the hunt by tapping the same text. The later tests replace only the `PalaceSeek` answer
 * and then compare the player's record with it.
 */
import { afterAll, expect, test } from 'vitest';
import { Mgr } from '#common/Mgr';
import { playOn } from '#common/testing/content';
import { enterScene, loadWindows, tapText, textsOf } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { PlayerRecord } from '#data/PlayerRecord';
import { loadTables } from '#data/testing/content';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import Hunt, { answers } from '../../../resources/Win1/Win1TreasureHunt';
import { Win1TreasureHunt } from './Win1TreasureHunt';

afterAll(() => stage.scene?.destroy());

test('a player who tries to close the window during a hunt is told to wait, and a single hunt ends soon', async () => {
  // Only this test loads the tables; those below use what it has loaded, so it has to run first.
  await loadTables();
  await loadWindows({ 'Win1/Win1TreasureHunt': Hunt });
  const clock = ManualClock.install();
  const play = (seconds: number) => playOn(clock, seconds, 30);
  enterScene();
  playServer(answers);
  PlayerRecord.setScore(1_000_000);
  void Mgr.showWin1('Win1TreasureHunt');
  await play(1);
  tapText('game_961', clock);
  await play(0.5);
  const window = Mgr.getWin1()?.getComponent(Win1TreasureHunt);
  // Half a second after the tap the hunt still runs, so this close must be refused: the window
  // stays valid and the notice appears.
  window?.onCloseBtnClicked();
  expect([window?.isValid, textsOf(stage.scene).includes('game_572')]).toEqual([true, true]);
  await play(3);
  // Whatever the hunt has opened on this layer is closed first, and then the window itself must
  // close without protest.
  Mgr.closeWin3();
  await play(1);
  window?.onCloseBtnClicked();
  expect(Mgr.getWin1()).toBeNull();
});

test('after a hunt the player has what the server says, and taps during it do nothing, even without gold for another one', async () => {
  await loadWindows({ 'Win1/Win1TreasureHunt': Hunt });
  const clock = ManualClock.install();
  enterScene();
  const AwardMessage = [{ AwardID: 5, Award: { Info: [{ ID: 0, Counts: 800 }] } }];
  // The player starts with 120_000, and the answer says 70_800. The record must end at exactly
  // that, with the award neither missing nor added again.
  const server = playServer({ ...answers, PalaceSeek: () => ({ AwardMessage, Score: 70_800, Diamond: 3 }) });
  PlayerRecord.replace({ Score: 120_000, Diamond: 3, PropInfo: [], CrabProp: [] });
  void Mgr.showWin1('Win1TreasureHunt');
  await playOn(clock, 1, 30);
  tapText('game_961', clock);
  await playOn(clock, 0.5, 30);
  // This second tap falls into the running hunt. It must neither send another request nor bring up
  // the message `tip_752`.
  tapText('game_961', clock);
  await playOn(clock, 0.5, 30);
  expect([PlayerRecord.Score(), textsOf(stage.scene).includes('tip_752')]).toEqual([70_800, false]);
  expect(server.take().filter(([name]) => name === 'PalaceSeek')).toHaveLength(1);
});

test('a hunt that the server refuses with an empty answer leaves the player all gold and diamonds', async () => {
  await loadWindows({ 'Win1/Win1TreasureHunt': Hunt });
  const clock = ManualClock.install();
  enterScene();
  // The answer has neither `Score` nor `Diamond`. If the missing fields were read as 0, the player
  // would seem to have lost everything, so the record must still hold 120_000 and 3.
  playServer({ ...answers, PalaceSeek: () => ({}) });
  PlayerRecord.replace({ Score: 120_000, Diamond: 3, PropInfo: [], CrabProp: [] });
  void Mgr.showWin1('Win1TreasureHunt');
  await playOn(clock, 1, 30);
  tapText('game_961', clock);
  await playOn(clock, 1, 30);
  expect([PlayerRecord.Score(), PlayerRecord.Diamond()]).toEqual([120_000, 3]);
});
