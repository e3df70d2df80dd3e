/*
 * Changes a guest's account on the server, then checks the coins on the screen: 500,000 become
 * 600,000 with the card and 1,800,000 after the purchase.
 */
import { afterAll, expect, inject, test } from 'vitest';
import { direct, Player } from './Player';

afterAll(() => Player.closeBrowser());

test('a returning player gets the coins of the monthly card, buys goods, and enters a room of their choice', async () => {
  const player = await Player.arrive();
  const who = await player.entersLobby();
  const profile = { Cannon: 1000, Score: 500_000, VipLevel: 2 };
  await direct('account', { who, profile, features: { purchases: { MonthCard: 1 } } });
  // The page loads anew to show the account that the director has just changed.
  await player.page.reload();
  await player.sees('600,000');
  await player.closesOffers();

  // Paying happens in a second page of the same context, while the game stays open behind it.
  const shop = await player.page.context().newPage();
  await shop.goto(`${inject('address')}/pay?user=${who}&goods=7002&language=en`);
  await shop.getByRole('button', { name: 'Pay' }).click();
  await shop.getByText('Go back to the game').waitFor();
  await shop.close();
  await player.page.bringToFront();
  await player.sees('1,800,000');
  await player.closesOffers();

  await player.taps('gate2');
  await player.sees('Lock');
  expect(player.errors).toEqual([]);
  await player.leave();
});
