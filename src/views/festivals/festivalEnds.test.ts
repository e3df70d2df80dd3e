/*
 * Opens each festival window shortly before its festival ends, with the offer it leads to where
 * there is one, and lets the end pass. Both windows must then be gone, and the game must have
 * recorded no faults.
 */
import { expect, test } from 'vitest';
import type { WindowName } from '#common/navigation/names';
import type { ActivityName } from '#rules/activities';
import { Calendar } from '../../../server/calendar';
import { newGame } from '../testing/newGame';

test.each<[WindowName, ActivityName, WindowName?]>([
  ['Win1HuaHaoYueYuan', 'moon', 'Win2HHYYBuy'],
  ['Win1HHYUFirstEnter', 'moon'],
  ['Win1QiXiJQJH', 'carnival'],
  ['Win1QiXiGift', 'love'],
  ['Win1QixiView', 'roses', 'Win2QixiShop'],
])('%s closes when its festival ends, together with the window that it has opened', async (window, festival, offer) => {
  const { game, person } = await newGame();
  const { Mgr } = await import('#common/Mgr');
  const end = new Calendar(game.clock as never).periods(festival).find(({ leaves }) => leaves * 1000 > game.clock.now())?.leaves ?? 0;
  // Leaves 60 seconds. `leaves` is in seconds and the clock in milliseconds. The waits of 5 and 3
  // seconds fit into that minute, and the 60 seconds after them cross the end.
  game.clock.pass(end - game.clock.now() / 1000 - 60);
  await person.arrives({ Cannon: 1000, VipLevel: 3 });
  Mgr.showWin1(window);
  await game.pass(5);
  if (offer) Mgr.showWin2(offer);
  await game.pass(3);
  const open = () => [Mgr.getWin1()?.name, Mgr.getWin2()?.name];
  const before = open();
  await game.pass(60);
  expect([before, open(), game.faults]).toEqual([[window, offer], [undefined, undefined], []]);
});
