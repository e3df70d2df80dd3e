import { expect, test } from 'vitest';
import { tracks } from '#rules/moon';
import { Calendar } from '../../../server/calendar';
import { newGame } from '../testing/newGame';

test('the notice of a new level leads to the page where its awards are claimed, and one window shows them', async () => {
  const { game, person } = await newGame();
  const { Mgr } = await import('#common/Mgr');
  const { LNotificationCenter } = await import('#GameUtils/LNotificationCenter');
  const { NotifyKey } = await import('#GameUtils/NotifyKey');
  const start = new Calendar(game.clock as never).periods('moon').find((period) => period.start * 1000 > game.clock.now())?.start ?? 0;
  game.clock.pass(start - game.clock.now() / 1000 + 3600);
  await person.arrives({ Cannon: 1000, VipLevel: 3 });
  Mgr.showWin1('Win1HuaHaoYueYuan');
  await game.pass(5);
  expect(game.pay(tracks.deluxe, 'track')).toBe(true);
  await game.pass(5);
  // The player first takes what the purchase has brought.
  await person.taps('Claim');
  await game.pass(3);
  LNotificationCenter.postNotification(NotifyKey.zqtdCheckLvUp);
  await game.pass(3);
  const before = game.account.profile.Score;
  const isPaid = () => game.account.profile.Score > before;
  const notice = Mgr.getWin4()?.name;
  await person.taps('Claim');
  const seen = [notice, isPaid()];
  await game.pass(3);
  await person.taps('Claim all');
  await game.pass(3);
  expect([...seen, isPaid(), Mgr.getWin2()?.name, Mgr.getWin3()?.name, game.faults]).toEqual([
    'Win4HHYYLvUp',
    false,
    true,
    'Win2HHYYAwardShow',
    undefined,
    [],
  ]);
});
