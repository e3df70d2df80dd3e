/*
 * Closes a shop under an open message and counts how often the queued pop-up is triggered. Layers
 * 1 and 2 are empty by then, but the message still covers the scene.
 */
import { beforeAll, expect, test } from 'vitest';
import { StepPaymentData } from '#data/StepPaymentData';
import { Node } from '#engine/Node';
import { ManualClock } from '#engine/time/ManualClock';
import { Mgr } from '../Mgr';
import { enterScene, loadWindows, tapText } from '../testing/scene';
import { Alert } from '../windows/Alert';

beforeAll(() => loadWindows({ 'Win1/Win1Shop': { instantiate: () => new Node() } }));

test('if a window closes while a message is open above it, the next pop-up follows when the message is closed', () => {
  const clock = ManualClock.install();
  enterScene('ViewFishing');
  Mgr.showWin1('Win1Shop');
  clock.play(0.5);
  let opened = 0;
  StepPaymentData.pushTopupQuene({ TriggerValue: () => void opened++, writeDB: false });
  Alert.alertTxt('tip_203');
  clock.play(0.5);
  Mgr.closeWin1();
  clock.play(0.5);
  // `handOver` has only arranged to be called again when the cover is gone.
  expect(opened).toBe(0);
  tapText('game_1357', clock);
  clock.play(0.5);
  expect(opened).toBe(1);
});
