/*
 * Opens the game under awkward conditions: on an upright screen, over a connection that loses
 * files, and after an update that removed the old ones. Playwright routes play the bad network. A
 * route that concerns the first load is set in `prepare`, which `arrive` awaits before it goes to
 * the address.
 */
import { afterAll, test } from 'vitest';
import { Player } from './Player';

afterAll(() => Player.closeBrowser());

test('on a phone held upright the game is drawn sideways, and taps still hit their targets', async () => {
  const upright = await Player.arrive(undefined, { width: 375, height: 667 });
  await upright.entersLobby();
  await upright.taps('menu');
  await upright.taps('settings');
  await upright.sees('Background music');
  await upright.leave();
});

test('files that a bad connection loses are requested again, and if none come, the page says so', async () => {
  const patient = await Player.arrive(undefined, {}, async (page) => {
    const asked = new Map<string, number>();
    await page.route(/content\/(index|texts|res-bg)|assets\/(schema|ViewLogin|index)/, (route) => {
      const url = route.request().url();
      // Counts by address: the first request of each file gives 1 and is cut off, the second gives
      // 2 and passes.
      asked.set(url, (asked.get(url) ?? 0) + 1);
      return asked.get(url) === 1 ? route.abort('connectionreset') : route.continue();
    });
    // Sounds fail every time, and the game must still reach the lobby.
    await page.route(/content\/sounds/, (route) => route.abort());
  });
  await patient.sees('Guest Login');
  await patient.entersLobby();
  await patient.leave();

  const cutOff = await Player.arrive(undefined, {}, (page) => page.route(/content\/index/, (route) => route.abort()));
  await cutOff.page.getByRole('button', { name: 'Try again' }).waitFor();
  await cutOff.page.unroute(/content\/index/);
  await cutOff.page.getByRole('button').click();
  await cutOff.sees('Guest Login');
  await cutOff.leave();
});

test('after an update, a player who opens a window that the old page can no longer load is offered the new one, also when they tap again', async () => {
  const player = await Player.arrive();
  await player.entersLobby();
  await player.page.route(/\/assets\//, (route) => route.fulfill({ status: 404 }));
  await player.page.route(/:\d+\/$/, (route) =>
    route.fulfill({ contentType: 'text/html', body: '<script src="/assets/new.js"></script><canvas id="game">' }),
  );
  await player.taps('shopBtn');
  await player.sees('New version detected');
  await player.taps('closeBtn');
  await player.taps('shopBtn');
  await player.sees('New version detected');
  await player.leave();
});
