import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { watchedNumber } from '#GameUtils/numbers';
import { ItemId } from '#rules/ItemId';
import { startServer } from '../server/main';
import { direct } from '../server/testing/call';
import { launchBrowser } from './browser';
import { buildPage } from './buildPage';
import { takePicture, watchCard } from './people/card';
import { seeded } from './seeded';
import { profileFor, Visitor } from './visitor';

// Plays for a while in every kind of room, and reports errors, how much of the graphics card's memory the textures took at most, how often a
// picture was missing there, and what each visit leaves behind in memory: `node tools/run.mjs people [seconds in each] [rooms, like "by 2"]`.
// Screenshots of the rooms go to `shots/people/`. With CUTS=1 the connection is cut now and then, and the game must go on as if nothing had
// happened. SEED=2 plays another game.
const [seconds = '60', ...wanted] = process.argv.slice(2);
const rooms = wanted.length > 0 ? wanted : ['by 1', 'by 2', 'by 3', 'by 4', 'cpl 1', 'cpl 2', 'cpl 3', 'cpl 4', 'temple 1', 'temple 2'];
const size = { width: 1000, height: 562 };
const random = seeded(Number(process.env.SEED ?? 1));
const folder = 'shots/people';

await buildPage();
mkdirSync(folder, { recursive: true });
const data = mkdtempSync(join(tmpdir(), 'people-'));
const { port, stop } = await startServer({ port: 0, page: 'dist', data, director: true, log: complain });
const order = async (command: string, body: object) => JSON.parse((await direct(port, command, body)).reply || 'null');
const browser = await launchBrowser();
const page = await browser.newPage({ viewport: size });
const errors: string[] = [];
page.on('pageerror', ({ message }) => errors.push(message));
page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
const devtools = await page.context().newCDPSession(page);

const visitor = new Visitor(page);

await watchCard(page);
await page.goto(`http://127.0.0.1:${port}/?journey`);
const who = await visitor.logsIn();

for (const room of rooms) {
  await order('account', { who, profile: profileFor(room), features: { bag: { items: { [ItemId.Jade]: 1e6 } } } });
  await page.reload();
  await visitor.sees('Quick start');
  for (const part of ['first', 'again']) {
    if (!(await visitor.entersRoom(room))) {
      console.log(`${room}: can't be entered. The screen shows: ${(await visitor.texts()).slice(-3).join(' | ')}`);
      break;
    }
    await visitor.sees('Scatter');
    await page.evaluate(() => {
      window.card.most = window.card.bytes;
      window.journey.missed = { pictures: 0, details: 0 };
    });
    await visitor.plays(part === 'first' ? Number(seconds) : 10, random, goOn);
    const { most, missed } = await page.evaluate(() => ({ most: window.card.most, missed: window.journey.missed }));
    await takePicture(page, `${folder}/${room.replace(' ', '')}.png`);
    await visitor.waits('the coins are wrong', async () => (await shownCoins()) === (await has(room)));
    // Players who have won something and not exchanged it yet are asked about that before they leave.
    await visitor.waits("the lobby didn't appear", async () => {
      await visitor.closesOffers();
      const next = await page.evaluate(() => window.journey.find('menu/row/leave') ?? window.journey.find('menu/fold'));
      if (next) await page.mouse.click(next.x, next.y);
      // The menu slides out, or the question opens.
      await page.waitForTimeout(2000);
      const answer = await page.evaluate(() => ['toLobby', 'Confirm'].find((name) => window.journey.find(name)));
      if (!answer) return false;
      await visitor.taps(answer);
      // The button may have belonged to a window that opened by itself. Then try again.
      await page.waitForTimeout(5000);
      return (await visitor.texts()).includes('Quick start');
    });
    await page.waitForTimeout(12_000);
    await devtools.send('HeapProfiler.collectGarbage');
    const { usedSize } = await devtools.send('Runtime.getHeapUsage');
    const { nodes, pictures } = await page.evaluate(() => ({ nodes: window.journey.nodes, pictures: window.journey.pictures }));
    console.log(
      `${room} ${part}: at most ${(most / 1e6).toFixed(0)} MB of textures, ${missed.pictures} draws without a picture, ${missed.details} with a small copy; ` +
        `then ${(usedSize / 1e6).toFixed(1)} MB heap, ${nodes} nodes, ${pictures} pages of pictures in the lobby`,
    );
  }
  for (const error of new Set(errors.splice(0))) console.log(`  ${error.slice(0, 300)}`);
}
await browser.close();
await stop();
rmSync(data, { recursive: true, force: true });
process.exit();

/** Prints the server's lines about refused messages and failures. */
function complain(line: string): void {
  if (/refused|failed/.test(line)) console.log(`  ${line}`);
}

/** Closes a window that a press has opened: the player can't fire through it, and would be led out of the room after a while. */
async function goOn(left: number): Promise<void> {
  const cross = await page.evaluate(() => window.journey.find('closeBtn'));
  if (cross) await page.mouse.click(cross.x, cross.y);
  await cutNowAndThen(left);
}

/** Cuts the connection now and then, but not shortly before the player leaves: that needs the connection. */
async function cutNowAndThen(left: number): Promise<void> {
  if (process.env.CUTS === '1' && left > 8000 && random() < 0.3) await order('drop', {});
}

/** The coins or jade that the player has according to the server, formatted as the seats show them. */
async function has(room: string): Promise<string> {
  const { profile, features } = await order('account', { who });
  return watchedNumber(room === 'temple 1' ? features.bag.items[ItemId.Jade] : profile.Score);
}

/** The number below the player's name on the screen. */
async function shownCoins(): Promise<string | undefined> {
  const all = await visitor.texts();
  return all[all.indexOf(`Player${who}`) + 1];
}
