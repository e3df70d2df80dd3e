/*
 * Opens the page of the idle voyage and the window for its certificates with prepared server
 * answers. The first test follows the music from before the page opens until after it closes. The
 * second changes the day while the window is open. Opening takes a pattern of playing, waiting for
 * arrivals and playing again, because loading doesn't follow the manual clock.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { Mgr } from '#common/Mgr';
import { arrival } from '#common/testing/content';
import { enterScene, loadWindows, textsOf } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { ActivityData } from '#data/ActivityData';
import { loadTables } from '#data/testing/content';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { AudioManager } from '#GameUtils/AudioManager';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import activity3062, { answers } from '../../../resources/Win1/Activity/activity3062';
import Win1Activity from '../../../resources/Win1/Win1Activity';
import Win2AC3062Recharge, { answers as certificates } from '../../../resources/Win2/Win2AC3062Recharge';

let clock: ManualClock;

beforeAll(async () => {
  // The certificates' window fills its lists from these tables as soon as it loads.
  await loadTables();
  await loadWindows({
    'Win1/Win1Activity': Win1Activity,
    'Win1/Activity/activity3062': activity3062,
    'Win2/Win2AC3062Recharge': Win2AC3062Recharge,
  });
});
beforeEach(() => {
  clock = ManualClock.install();
  enterScene();
  playServer({
    ...answers,
    ...certificates,
    // With a single activity in the list, the window can't open on another page.
    ActivityList: () => ({ Info: [{ ActivityID: 3062, ActivityName: 'voyage', Sort: 1 }] }),
    ActivityFinish: () => ({ FinishID: [] }),
  });
});
afterEach(() => stage.scene?.destroy());

test.each([
  ['the music of the room comes back', '', 'bg/room'],
  ['the music of a boss that has come meanwhile goes on', 'bg/boss', 'bg/boss'],
])('when the page of the idle voyage closes, %s', async (_what, meanwhile, heard) => {
  // Must play before the page opens, because the page notes the current music when it is enabled.
  AudioManager.music('bg/room');
  Mgr.showWin1('Win1Activity');
  clock.play(1);
  await arrival();
  clock.play(1);
  expect(AudioManager.chosenMusic).toBe(AudioManager.GAME_SFX.a3062bg);
  if (meanwhile) AudioManager.music(meanwhile);
  Mgr.closeWin1();
  clock.play(1);
  expect(AudioManager.chosenMusic).toBe(heard);
});

test('certificates are for sale until the last midnight, even if the window is open when it comes', async () => {
  const lasts = vi.spyOn(ActivityData, 'isActivityLastDay').mockReturnValue(false);
  Mgr.showWin2('Win2AC3062Recharge');
  clock.play(1);
  await arrival();
  clock.play(1);
  const isOver = () => textsOf(Mgr.getWin2()).includes('tip_60');
  expect(isOver()).toBe(false);
  lasts.mockReturnValue(true);
  // The window reads the last day only when it shows an answer, so the notification has to bring a
  // new one.
  LNotificationCenter.postNotification(NotifyKey.InterDayRefesh);
  clock.play(1);
  expect(isOver()).toBe(true);
});
