/*
 * Checks that the greeting is remembered separately for each player.
 */
import { expect, test } from 'vitest';
import { PlayerRecord } from '#data/PlayerRecord';
import { moonWindow, rememberMoonGreeting } from './specialRoom';

test("each player sees the moon festival's greeting once", () => {
  // Player 1 comes back after player 2, so that visit must find the greeting already remembered.
  const windows = [1, 2, 1].flatMap((UserID) => {
    PlayerRecord.replace({ UserID, PropInfo: [], CrabProp: [] });
    const first = moonWindow();
    rememberMoonGreeting();
    return [first, moonWindow()];
  });
  const main = 'Win1HuaHaoYueYuan';
  expect(windows).toEqual(['Win1HHYUFirstEnter', main, 'Win1HHYUFirstEnter', main, main, main]);
});
