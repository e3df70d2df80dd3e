import sharp from 'sharp';
import { afterAll, expect, inject, test } from 'vitest';
import { type VisitedPage, Visitor } from '../tools/visitor';
import { OtherBrowser } from './OtherBrowser';
import { direct, Player } from './Player';

afterAll(() => Player.closeBrowser());

/** How much three quarters of two pictures differ at most, from 0 to 255. Fish and other things that move may cover the last quarter. */
async function difference(...pictures: Buffer[]): Promise<number> {
  const [one, other] = await Promise.all(
    pictures.map((picture) => sharp(picture).resize(32, 18, { fit: 'fill' }).removeAlpha().raw().toBuffer()),
  );
  const differences = one?.map((value, at) => Math.abs(value - (other?.[at] ?? 0))).sort();
  return differences?.[differences.length * 0.75] ?? 255;
}

// On a busy machine, the WebKit of Linux now and then draws nothing for a whole visit, and tells no error. It isn't known why.
const retry = 2;

test.each(['Firefox', 'WebKit'] as const)('a guest who plays in %s sees the same pictures as in Chromium', { retry }, async (name) => {
  const other = await OtherBrowser.open(name, `${inject('address')}/?journey&drawEvery=10`);
  const model = await Player.arrive();
  const players: Visitor<VisitedPage>[] = [new Visitor(other), model];
  const accounts = new Map<Visitor<VisitedPage>, number>();
  /** Lets both players do the same, and then compares their screens. */
  const both = async (screen: string, step: (player: Visitor<VisitedPage>) => Promise<unknown>) => {
    await Promise.all(players.map(step));
    const compare = async () => difference(await other.screenshot(), await model.page.screenshot());
    await expect.poll(compare, { message: `${screen} looks different` }).toBeLessThan(40);
  };

  await both('the login', (player) => player.sees('Guest Login'));
  await both('the lobby', async (player) => accounts.set(player, await player.entersLobby()));
  await both('the room', async (player) => {
    await player.taps('Quick start');
    await player.sees('This is your cannon!');
  });
  await both('the room after a catch', async (player) => {
    const who = accounts.get(player);
    const { mouse } = player.page;
    await mouse.move(250, 165);
    await mouse.down();
    await player.waits('no shot was fired', async () => {
      const texts = await player.texts();
      return texts[texts.indexOf(`Player${who}`) + 1] !== '10,000';
    });
    await mouse.up();
    const [fish] = (await direct('fish', { who, kind: 59 })) as number[];
    await direct('catch', { who, fish, worth: 80 });
    await player.sees('+800');
  });
  await both('a window', (player) => player.taps('Quest'));
  await both('the lobby', async (player) => {
    await player.taps('closeBtn');
    await player.taps('menu/fold');
    await player.taps('menu/row/leave');
    await player.taps('toLobby');
    await player.sees('Quick start');
    await player.closesOffers();
  });
  expect([await other.evaluate(() => window.journey.errors), model.errors]).toEqual([[], []]);
});
