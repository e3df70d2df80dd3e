/*
 * Plays purchases through a whole simulated game, from the player's arrival to the server's
 * answer, and checks what the player can read afterwards. Each test starts its own game, and
 * nothing happens in it until `game.pass` lets time go by.
 */
import { expect, test } from 'vitest';
import { ItemId } from '#rules/ItemId';
import { newGame } from '../testing/newGame';

test.each([
  ['Win1LuckyBag', 8391, '$ 0.99', false],
  ['Win2XuanWuGift', 8121, '$ 4.99', true],
])('%s offers goods %i for %s again after they were bought: %s', async (window, goods, price, again) => {
  const { game, person } = await newGame();
  const { Mgr } = await import('#common/Mgr');
  // Opens the window, notes whether the price can be read in it, and closes everything, so that
  // the next look builds the window anew.
  const look = async () => {
    if (window.startsWith('Win1')) Mgr.showWin1(window);
    else Mgr.showWin2(window);
    await game.pass(5);
    const isOffered = person.reads(new RegExp(window)).includes(price);
    person.closesAll();
    return isOffered;
  };
  await person.arrives({ Score: 50_000_000, Cannon: 5000, VipLevel: 3 });
  expect(await person.enters('by', 3)).toBe(true);
  const before = await look();
  game.pay(goods, 'order');
  await game.pass(5);
  // The first `true` matters: without it, a price that was never shown would pass for one that is
  // gone after the purchase.
  expect([before, await look(), game.faults]).toEqual([true, again, []]);
});

test('an exchange is paid even if the player closes the room’s offers before the answer', async () => {
  const { game, person } = await newGame();
  const { Mgr } = await import('#common/Mgr');
  const { PlayerRecord } = await import('#data/PlayerRecord');
  const { RoomBarter } = await import('./RoomBarter');
  await person.arrives({ Score: 50_000_000, Cannon: 5000, VipLevel: 3, Diamond: 500 });
  expect(await person.enters('by', 3)).toBe(true);
  Mgr.showWin2('Win2ExampleRechargeLN');
  await game.pass(5);
  const window = Mgr.getWin2()?.getComponent(RoomBarter);
  // Called directly instead of through a tap. The cast allows a row with just the two fields given
  // here.
  window?.onExchange({ item: ItemId.Horn, cost: [ItemId.Diamonds, 40] } as never);
  // Closed before any time passes, so the window is gone when the answer arrives.
  person.closesAll();
  await game.pass(5);
  // 500 - 40 = 460.
  expect([PlayerRecord.Diamond(), game.missing]).toEqual([460, {}]);
});

test('items that are bought while the bag is open appear in it at once', async () => {
  const { game, person } = await newGame();
  const { Mgr } = await import('#common/Mgr');
  await person.arrives({ Cannon: 300 });
  const look = async () => {
    Mgr.showWin1('Win1NewBag');
    await game.pass(4);
  };
  await look();
  const before = person.reads(/Win1NewBag/);
  game.pay(7002, 'order');
  await game.pass(4);
  const after = person.reads(/Win1NewBag/);
  person.closesAll();
  await look();
  // The first check shows that the open bag changed. The second opens it again and expects the
  // same text, so the change must equal what a fresh bag shows.
  expect(after).not.toEqual(before);
  expect(person.reads(/Win1NewBag/)).toEqual(after);
});
