import { expect, test } from 'vitest';
import { ActivityData } from '#data/ActivityData';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { CommandManager } from '#network/message/CommandManager';
import { moonWindow, rememberMoonGreeting } from './specialRoom';

test('the full moon greets each player once, whenever it comes', () => {
  ActivityData.init();
  const windows = [100, 200].flatMap((StartTime) => {
    LNotificationCenter.postNotification(CommandManager.findMsg('ActivityList').key, { Info: [{ ActivityID: 3071, StartTime }] });
    const first = moonWindow();
    rememberMoonGreeting();
    return [first, moonWindow()];
  });
  const once = ['Win1HHYUFirstEnter', 'Win1HuaHaoYueYuan'];
  expect(windows).toEqual([...once, ...once]);
});
