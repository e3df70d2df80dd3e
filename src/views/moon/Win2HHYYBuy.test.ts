/*
 * Plays a purchase during a lost connection in a whole game and compares the offers before and
 * after it.
 */
import { expect, test } from 'vitest';
import { tracks } from '#rules/moon';
import { newGame } from '../testing/newGame';

test('a track of the ceremony that was paid for while the connection was lost isn’t offered again', async () => {
  const { game, person } = await newGame();
  const { Mgr } = await import('#common/Mgr');
  const { BuyButton } = await import('#common/forms/BuyButton');
  game.skipTo('moon');
  await person.arrives({ Cannon: 1000, VipLevel: 3 });
  Mgr.showWin1('Win1HuaHaoYueYuan');
  await game.pass(5);
  // Opened without `setWinInfo`, so what the player owns can only come from the server's answer.
  Mgr.showWin2('Win2HHYYBuy');
  await game.pass(2);
  // Hidden cards don't count, which is how the offer for both tracks drops out.
  const sold = () => {
    const buys = Mgr.getWin2()?.getComponentsInChildren(BuyButton) ?? [];
    return buys.filter(({ node, button }) => node.awake && button.active).map(({ goods }) => goods);
  };
  const before = sold();
  game.cut();
  expect(game.pay(tracks.deluxe, 'moon')).toBe(true);
  await game.pass(15);
  expect([before, sold(), game.faults]).toEqual([[tracks.deluxe, tracks.supreme, tracks.both], [tracks.supreme], []]);
});
