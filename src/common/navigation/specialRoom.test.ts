import { expect, test } from 'vitest';
import { PlayerRecord } from '#data/PlayerRecord';
import { moonWindow, rememberMoonGreeting } from './specialRoom';

test('the full moon greets each player once', () => {
  const windows = [1, 2, 1].flatMap((UserID) => {
    PlayerRecord.replace({ UserID, PropInfo: [], CrabProp: [] });
    const first = moonWindow();
    rememberMoonGreeting();
    return [first, moonWindow()];
  });
  const main = 'Win1HuaHaoYueYuan';
  expect(windows).toEqual(['Win1HHYUFirstEnter', main, 'Win1HHYUFirstEnter', main, main, main]);
});
