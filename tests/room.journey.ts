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

/** Reads the player's coins from the screen, in a room or in the lobby. */
async function shownCoins(): Promise<number> {
  const texts = await player.texts();
  const isSum = (text: string) => /^[\d,]+$/.test(text);
  // In a room, the coins follow the player's own name. In the lobby, they are the first number of all.
  const below = texts.slice(texts.indexOf(`Player${who}`) + 1);
  return Number((below.find(isSum) ?? texts.find(isSum))?.replaceAll(',', ''));
}

/** Waits until the screen shows as many coins as the server knows: winnings are added when their show is over. */
async function hasWhatTheServerSays(): Promise<void> {
  const told = async () => ((await direct('account', { who })) as { profile: { Score: number } }).profile.Score;
  await expect.poll(async () => (await shownCoins()) - (await told())).toBe(0);
}

/** Holds a finger on the sea for some seconds. */
async function fires(seconds: number): Promise<void> {
  const { mouse } = player.page;
  const before = await shownCoins();
  await mouse.move(250, 165);
  await mouse.down();
  // Waits for the first shot: it changes the coins.
  await expect.poll(shownCoins).not.toBe(before);
  await player.page.waitForTimeout(seconds * 1000);
  await mouse.up();
}

test('a guest who plays, leaves and comes back always sees as many coins as the server knows', async () => {
  await player.taps('Quick start');
  await player.sees('This is your cannon!');
  await fires(3);
  const [fish] = (await direct('fish', { who, kind: 59 })) as number[];
  await direct('catch', { who, fish, worth: 80 });
  await player.sees('+800');
  await hasWhatTheServerSays();

  await player.taps('menu/fold');
  await player.taps('menu/row/leave');
  await player.taps('toLobby');
  await player.sees('Quick start');
  await player.closesOffers();
  await hasWhatTheServerSays();
  await player.taps('Quick start');
  await player.sees('Scatter');
  await fires(1);
  await hasWhatTheServerSays();
  expect(player.errors).toEqual([]);
});

test('no coins are lost when the connection breaks on the way into the room, during shots, during a great catch, and on the way out', async () => {
  await player.taps('Quick start');
  await direct('drop', { who });
  await player.sees('Scatter');
  await fires(1);
  await direct('drop', { who });
  await player.sees('Reconnecting');
  await player.seesNoMore('Reconnecting');
  await fires(1);

  const [fish] = (await direct('fish', { who, kind: 59 })) as number[];
  await direct('catch', { who, fish, worth: 80 });
  await player.sees('+800');
  await direct('drop', { who });
  await player.sees('Reconnecting');
  await player.seesNoMore('Reconnecting');
  await fires(1);
  await hasWhatTheServerSays();

  await player.taps('menu/fold');
  await player.taps('menu/row/leave');
  await player.taps('toLobby');
  await direct('drop', { who });
  await player.sees('Quick start');
  await hasWhatTheServerSays();
  expect(player.errors).toEqual([]);
});
