/*
 * Checks that settings last and that text fields cope with input methods for Chinese. Each test
 * has a player in a browser context of its own, so a language or a switch that one test changes
 * doesn't reach the next.
 */
import { afterAll, afterEach, beforeEach, expect, test } from 'vitest';
import { Player } from './Player';

let player: Player;
beforeEach(async () => {
  player = await Player.arrive();
});
afterEach(() => player.leave());
afterAll(() => Player.closeBrowser());

test('a new language is used at once, on every screen, and after a reload', async () => {
  await player.taps('Language');
  await player.taps('Indonesian');
  await player.sees('Pengaturan');
  await player.sees('Masuk Tamu');
  // A reload keeps the context and its storage, so the language must come from what was saved.
  await player.page.reload();
  await player.sees('Masuk Tamu');
  expect(player.errors).toEqual([]);
});

test('the settings remember that the music is off, show the agreements and lead back to the login', async () => {
  await player.entersLobby();
  await player.taps('menu');
  await player.taps('settings');
  await player.taps('musicToggle');
  // Counts the switches that say 'On'. With the music off one is left, and the count must be the
  // same when the window is opened again.
  const switchedOn = async () => (await player.texts()).filter((text) => text === 'On').length;
  expect(await switchedOn()).toBe(1);

  // The wait for the new page starts before the tap; otherwise the page could open unnoticed.
  const [page] = await Promise.all([player.page.context().waitForEvent('page'), player.taps('Privacy Policy')]);
  await page.getByRole('heading', { name: 'Privacy Policy' }).waitFor();
  await page.close();
  await player.taps('closeBtn');
  await player.seesNoMore('Background music');

  await player.taps('menu');

  await player.taps('settings');
  await player.sees('Background music');
  expect(await switchedOn()).toBe(1);
  await player.taps('Quit');
  await player.sees('Guest Login');
});

test('the return key that ends a Chinese word in Safari leaves the text field open', async () => {
  await player.taps('agreeTog');
  await player.taps('Account');
  await player.taps('Account name');
  const input = player.page.locator('input');
  // Key code 229 marks a key that the input method handles. The plain Enter below must close the
  // field.
  await input.dispatchEvent('keydown', { key: 'Enter', keyCode: 229 });
  expect(await input.count()).toBe(1);
  await input.press('Enter');
  expect(await input.count()).toBe(0);
});

test('a word that is still being composed stays when the player taps elsewhere', async () => {
  await player.taps('agreeTog');
  await player.taps('Account');
  await player.taps('Account name');
  await player.page.locator('input').evaluate((input: HTMLInputElement) => {
    input.value = '珊瑚';
    // Imitates a word in the making: no event that ends the composition follows before the tap.
    input.dispatchEvent(new InputEvent('input', { isComposing: true }));
  });
  await player.taps('Sign Up');
  await player.sees('珊瑚');
});
