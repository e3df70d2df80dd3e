/*
 * Runs the button against a played server and a manual clock, through its three looks: nothing
 * left to earn, waiting and ready to claim. The steps build on each other, because the online time
 * carries over.
 */
import { expect, test } from 'vitest';
import { enterScene } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { PlayerRecord } from '#data/PlayerRecord';
import { loadTables } from '#data/testing/content';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import onlineReward from '../../../../resources/Prefabs/room/onlineReward';
import { OnlineRewardButton } from './OnlineRewardButton';

test('the button shows when a reward was earned, and starts to count again at midnight', async () => {
  await loadTables();
  const clock = ManualClock.install();
  enterScene('ViewFishing');
  let AwardID = [0, 1, 2, 3, 4, 5, 6, 7, 8];
  // Reads `AwardID` at each request, so a new list takes effect with the next `begin`.
  playServer({ UprewardState: () => ({ AwardID }) });
  const button = onlineReward.instantiate().getComponent(OnlineRewardButton) as OnlineRewardButton;
  stage.scene?.addChild(button.node);
  PlayerRecord.setOnlineTime(3690);
  button.begin();
  clock.play(1);
  expect(button.look.shown).toBe('done');

  // The last rewards take hours.
  AwardID = [0, 1, 2, 3, 4, 5];
  button.begin();
  clock.play(1);
  // Two seconds have been counted since 3690. At 3692, 28:28 or 1708 seconds are left until 5400.
  expect([button.look.shown, button.timeLeft.string]).toEqual(['wait', '28:28']);

  AwardID = [];
  LNotificationCenter.postNotification(NotifyKey.InterDayRefesh);
  clock.play(200);
  // Midnight set the time to 0. After 200 seconds, 100 are left until the reward at 300.
  expect([button.look.shown, button.timeLeft.string]).toEqual(['wait', '01:40']);
  clock.play(101);
  expect(button.look.shown).toBe('claim');
});
