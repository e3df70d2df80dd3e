import { afterAll, afterEach, beforeEach, expect, test } from 'vitest';
import { ErrorCodeType } from '../proto/ErrorCodeType';
import { direct, Player } from './Player';

let player: Player;
beforeEach(async () => {
  player = await Player.arrive();
});
afterEach(() => player.leave());
afterAll(() => Player.closeBrowser());

test('a guest chooses a language, accepts the terms and stands in the lobby', async () => {
  await player.taps('Language');
  await player.taps('简体中文');
  await player.sees('游客登录');
  await player.taps('English');
  await player.taps('closeBtn');
  await player.taps('Guest Login');
  await player.taps('Agree and continue');
  await player.missesFrom('Agree and continue');
  await player.taps('Guest Login');
  await player.sees('Player1', 40);
  expect(await player.texts()).toContain('10,000');

  await player.page.reload();
  // The device is known now.
  await player.sees('Player1', 40);
  expect(player.errors).toEqual([]);

  await player.taps('Quest');
  await player.taps('Claim');
  await player.sees('12,000');
});

test('a lost connection comes back, also behind a page that the player has left', async () => {
  const who = await player.entersLobby();
  await direct('drop', { who });
  await player.sees('Reconnecting');
  await player.missesFrom('Reconnecting');

  await player.hidesPage(true);
  await direct('drop', { who });
  await player.hidesPage(false);
  await player.sees('Reconnecting');
  await player.missesFrom('Reconnecting');
  await direct('error', { who, code: ErrorCodeType.Already_Signed });
  await player.sees('Checked in');
});

test('a kick says why, and the login on another device leads to the login scene', async () => {
  const who = await player.entersLobby();
  await direct('kick', { who });
  await player.sees('Please log in again');
  await player.taps('Confirm');
  await player.sees('Reconnecting');
  await player.missesFrom('Reconnecting');

  await direct('error', { who, code: ErrorCodeType.OtherMachineLogin });
  await player.sees('logged in another device');
  await player.taps('Confirm');
  await player.sees('Guest Login');
});

test('on a phone held upright the game lies on its side, and fingers meet what they touch', async () => {
  const upright = await Player.arrive('', { width: 750, height: 1334 });
  await upright.entersLobby();
  await upright.taps('settings');
  await upright.sees('Background music');
  await upright.leave();
});

test('what a bad line loses is asked for again; when nothing comes, the page says so', async () => {
  const patient = await Player.arrive('', {}, async (page) => {
    const asked = new Map<string, number>();
    await page.route(/content\/(index|texts|res-bg)|assets\/(schema|ViewLogin|index)/, (route) => {
      const url = route.request().url();
      asked.set(url, (asked.get(url) ?? 0) + 1);
      return asked.get(url) === 1 ? route.abort('connectionreset') : route.continue();
    });
    await page.route(/content\/sounds/, (route) => route.abort());
  });
  await patient.sees('Guest Login', 50);
  await patient.entersLobby();
  await patient.leave();

  const cutOff = await Player.arrive('', {}, (page) => page.route(/content\/index/, (route) => route.abort()));
  await cutOff.page.getByRole('button', { name: 'Try again' }).waitFor();
  await cutOff.page.unroute(/content\/index/);
  await cutOff.page.getByRole('button').click();
  await cutOff.sees('Guest Login', 50);
  await cutOff.leave();
}, 120_000);
