/*
 * Covers the ways into the game and back to it: the first login as a guest, a return without one,
 * a broken connection and being kicked out. The director causes the breaks and errors on the
 * server's side, and the test watches what the player gets to read.
 */
import { afterAll, afterEach, beforeEach, expect, test } from 'vitest';
import { ErrorCodeType } from '#proto/ErrorCodeType';
import { direct, Player } from './Player';

let player: Player;
beforeEach(async () => {
  player = await Player.arrive();
});
afterEach(() => player.leave());
afterAll(() => Player.closeBrowser());

test('a guest can choose a language, accept the terms and enter the lobby', async () => {
  await player.taps('Language');
  await player.taps('简体中文');
  await player.sees('游客登录');
  await player.taps('English');
  await player.taps('closeBtn');
  await player.taps('Guest Login');
  await player.taps('Agree');
  // The first tap on the login only brought up the terms. Their window must be gone before the
  // second tap, or it could catch it.
  await player.seesNoMore('Decline');
  await player.taps('Guest Login');
  await player.sees('Player1');
  expect(await player.texts()).toContain('10,000');
  expect(player.errors).toEqual([]);
});

test('a returning guest enters the lobby without a login, and a finished quest pays', async () => {
  await player.entersLobby();
  await player.page.reload();
  await player.sees('Player1');
  expect(player.errors).toEqual([]);

  await player.closesOffers();
  await player.taps('taskBtn');
  await player.taps('Claim');
  // A new guest has 10,000 coins, as the test above shows, so the quest has paid 2,000.
  await player.sees('12,000');
});

test('the game reconnects, also when the connection broke while the page was in the background', async () => {
  const who = await player.entersLobby();
  await direct('drop', { who });
  await player.sees('Reconnecting');
  await player.seesNoMore('Reconnecting');

  await player.hidesPage(true);
  // The connection drops while the page believes that it is hidden; the notice is awaited only
  // after its return.
  await direct('drop', { who });
  await player.hidesPage(false);
  await player.sees('Reconnecting');
  await player.seesNoMore('Reconnecting');
  // The text of this error can only appear if the new connection carries messages again.
  await direct('error', { who, code: ErrorCodeType.Already_Signed });
  await player.sees('Checked in');
});

test('a player who is kicked out reads why, and a login on another device leads back to the login screen', async () => {
  const who = await player.entersLobby();
  await direct('kick', { who });
  await player.sees('Please log in again');
  await player.taps('Confirm');
  await player.sees('Reconnecting');
  await player.seesNoMore('Reconnecting');

  // Unlike the kick, after which the game reconnects, this error must end at the login.
  await direct('error', { who, code: ErrorCodeType.OtherMachineLogin });
  await player.sees('logged in on another device');
  await player.taps('Confirm');
  await player.sees('Guest Login');
});
