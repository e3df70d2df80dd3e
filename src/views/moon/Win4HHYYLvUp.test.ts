/*
 * Plays the way from two purchases to the notice of a new level, on to the page with its awards,
 * and to the window that lists them. Game time passes only when the test says so.
 */
import { expect, test } from 'vitest';
import { tracks } from '#rules/moon';
import { newGame } from '../testing/newGame';

/** A pack that brings experience. */
const MOONCAKES = 8436;

test('mooncakes that are bought in the lobby announce a new level, the notice leads to the page of its awards, and one window shows them', async () => {
  const { game, person } = await newGame();
  const { Mgr } = await import('#common/Mgr');
  game.skipTo('moon');
  await person.arrives({ Cannon: 1000, VipLevel: 3 });
  Mgr.showWin1('Win1HuaHaoYueYuan');
  await game.pass(5);
  // The player first sees what each purchase has brought.
  for (const goods of [tracks.deluxe, MOONCAKES]) {
    expect(game.pay(goods, `${goods}`)).toBe(true);
    await game.pass(8);
  }
  // Read after the purchases, so that gold they bring isn't mistaken for the awards.
  const before = game.account.profile.Score;
  const isPaid = () => game.account.profile.Score > before;
  const notice = Mgr.getWin4()?.name;
  await person.taps('Claim');
  // Recorded before time passes: the first tap leads to the page and must not pay yet.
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
