/*
 * Follows the hand that guides a new player through the first shots, the first raise of the bet
 * and the first bomb, and then claims a quest. Each test gets a new guest, whose number `who`
 * names the account in every order to the director. Catches are ordered, so that the result
 * doesn't depend on aim or luck.
 */
import { afterAll, afterEach, beforeEach, expect, test } from 'vitest';
import { direct, Player } from './Player';

let player: Player;
let who: number;
beforeEach(async () => {
  player = await Player.arrive();
  who = await player.entersLobby();
});
afterEach(() => player.leave());
afterAll(() => Player.closeBrowser());

/** Lets the player catch a fish that drops these items. */
async function catches(items: object[] = []): Promise<void> {
  // The director answers with a list of fish; the one taken from it is then named in the catch.
  const [fish] = (await direct('fish', { who, kind: 1, count: 1 })) as number[];
  await direct('catch', { who, fish, items });
}

test('a hand shows new players how to shoot, raise the bet and use a bomb, and a finished quest pays', async () => {
  await player.taps('Quick start');
  await player.sees('Tap the screen to catch fish!');
  // A rare fish might be caught by chance and end a quest too early.
  await direct('still', { who });
  await player.page.mouse.click(250, 165);
  await player.seesNoMore('Tap the screen to catch fish!');

  await catches([{ ID: 10104, Counts: 10 }]);
  await player.sees('Tap here to upgrade your Bet!');
  await player.taps('handNode');
  await player.sees('Congrats! You get');
  await player.taps('Claim');
  await player.sees('Tap to use a nuclear bomb');
  await player.taps('handNode');

  await direct('account', { who, features: { newbieTasks: { done: { 1: 50 } } } });
  await catches();
  await player.taps('Newbie quest');
  await player.sees('Capture 100 fish');
  await player.taps('Claim');
  // Asks the server until the reward has arrived, since the tap returns before that is certain.
  await expect.poll(async () => ((await direct('account', { who })) as { profile: { Lottery: number } }).profile.Lottery).toBe(5);
  expect(player.errors).toEqual([]);
});
