import { expect, test } from 'vitest';
import type { ActivityName } from '#rules/activities';
import { Calendar } from '../../../server/calendar';
import { newGame } from '../testing/newGame';

test.each<[string, ActivityName]>([
  ['Win1HuaHaoYueYuan', 'moon'],
  ['Win1QiXiJQJH', 'carnival'],
])('%s closes with its festival', async (window, festival) => {
  const { game, person } = await newGame();
  const { Mgr } = await import('#common/Mgr');
  const end = new Calendar(game.clock as never).periods(festival).find(({ leaves }) => leaves * 1000 > game.clock.now())?.leaves ?? 0;
  game.clock.pass(end - game.clock.now() / 1000 - 60);
  await person.arrives({ Cannon: 1000, VipLevel: 3 });
  Mgr.showWin1(window);
  await game.pass(5);
  const before = Mgr.getWin1()?.name;
  await game.pass(60);
  expect([before, Mgr.getWin1(), game.faults]).toEqual([window, null, []]);
});
