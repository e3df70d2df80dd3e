/*
 * Compares what is really drawn: once before and after the loss of the WebGL context, once by the
 * size of the canvas when the pixel ratio changes. The empty query leaves out `drawEvery=10`,
 * which `arrive` would otherwise add.
 */
import sharp from 'sharp';
import { afterAll, expect, test } from 'vitest';
import { Player } from './Player';

afterAll(() => Player.closeBrowser());

test('the picture is complete again after the browser has lost the graphics card', async () => {
  const player = await Player.arrive('', { width: 1334, height: 750 });
  await player.sees('2.1.0.12');
  await player.page.waitForTimeout(1500);
  // Compares only the corner with the terms and the version, where nothing moves.
  const look = () => player.page.screenshot({ clip: { x: 0, y: 645, width: 320, height: 105 } });
  const before = await look();
  await player.page.evaluate(async () => {
    // Asking again for the same kind of context returns the one that the game draws with, so this
    // takes away the game's own.
    const context = (document.getElementById('game') as HTMLCanvasElement).getContext('webgl2');
    const card = context?.getExtension('WEBGL_lose_context');
    card?.loseContext();
    await new Promise((go) => setTimeout(go, 500));
    card?.restoreContext();
  });
  await player.page.waitForTimeout(2000);
  const difference = await sharp(before)
    .composite([{ input: await look(), blend: 'difference' }])
    .removeAlpha()
    .toBuffer();
  // `stats` reads the input and ignores pending steps, hence the buffer in between. Equal pixels
  // give 0; if 1% of them differed by 100, the mean would be 1 and the test would fail.
  const { channels } = await sharp(difference).stats();
  expect(Math.max(...channels.map(({ mean }) => mean))).toBeLessThan(1);
  await player.leave();
});

test('the picture is as fine as the screen to which the window was moved', async () => {
  const player = await Player.arrive('', { width: 667, height: 375 });
  await player.sees('2.1.0.12');
  const devtools = await player.page.context().newCDPSession(player.page);
  await devtools.send('Emulation.setDeviceMetricsOverride', { width: 667, height: 375, deviceScaleFactor: 2, mobile: false });
  await expect.poll(() => player.page.evaluate(() => (document.getElementById('game') as HTMLCanvasElement).width)).toBe(1334);
  await player.leave();
});
