/*
 * Binds a phone to a guest's account and then picks a table from a long list in the lobby. The
 * director first gives the account its level and coins, and the page is reloaded to show them. It
 * also tells the code for the phone.
 */
import { afterAll, expect, test } from 'vitest';
import { CodePurpose } from '#proto/CodePurpose';
import { direct, Player } from './Player';

afterAll(() => Player.closeBrowser());

const phone = '13800005678';

test('a guest can bind a phone, and choose a table of the room in front', async () => {
  const player = await Player.arrive();
  const who = await player.entersLobby();
  await direct('account', { who, profile: { Cannon: 1000, Score: 500_000, VipLevel: 3 } });
  await player.page.reload();
  await player.sees('VIP3');
  await player.closesOffers();

  await player.taps('card');
  await player.taps('Bind a Phone');
  await player.types({ 'Please enter your phone number': phone });
  await player.taps('Get code');
  await player.sees('The code is on its way');
  const { code } = (await direct('code', { phone, purpose: CodePurpose.newPhone })) as { code: string };
  await player.types({ 'Enter the code': code });
  await player.taps('Confirm');
  await player.sees('Phone number bound');
  // Binding a phone brings a reward, which is shown at once.
  await player.closesOffers();

  await player.taps('view');
  await player.taps('rooms/btnChooseSeat');
  // The list begins with the full tables.
  await player.sees('4/4');
  const { mouse } = player.page;
  // The wheel turns whatever lies under the mouse, so the mouse must be over the list first.
  await mouse.move(380, 190);
  const lookFurther = async () => {
    // A table that isn't found counts as infinitely far down, so the list scrolls on. The poll
    // repeats this every 300 ms, at most for a minute, and ends with a reading under 280, for
    // which nothing was scrolled.
    const y = await player.page.evaluate(() => window.journey.find('1/4')?.y ?? Number.POSITIVE_INFINITY);
    if (y > 280) await mouse.wheel(0, 40);
    return y;
  };
  await expect.poll(lookFurther, { timeout: 60_000, interval: 300 }).toBeLessThan(280);
  await player.taps('1/4');
  await player.sees('Lock');
  expect(player.errors).toEqual([]);
  await player.leave();
});
