import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { startServer } from '../server/main';
import { launchBrowser } from './browser';
import { buildPage } from './buildPage';
import type { FirstScreens } from './content/first';
import { seeded } from './seeded';
import { Visitor } from './visitor';
import { writeWhole } from './writeWhole';

// Plays as a new player up to the first catches, and notes in `resources/first.json` which pictures each screen shows. Run `node
// tools/run.mjs first` when these screens have changed much, and then `npm run fix`. Pictures that aren't in the file are loaded later.
// Move pictures that were only there by chance, such as fish and other players in the room, from "room" to "play" by hand: then the room
// opens sooner.
await buildPage();
const data = mkdtempSync(join(tmpdir(), 'first-'));
const { port, stop } = await startServer({ port: 0, page: 'dist', data, random: seeded(1), log: () => {} });
const browser = await launchBrowser();
const page = await browser.newPage({ viewport: { width: 844, height: 390 } });
const visitor = new Visitor(page);
// On a slow connection, only those files are loaded that the screens really wait for.
const devtools = await page.context().newCDPSession(page);
await devtools.send('Network.emulateNetworkConditions', {
  offline: false,
  latency: 100,
  downloadThroughput: 100_000,
  uploadThroughput: 100_000,
});
await page.goto(`http://127.0.0.1:${port}/?journey&drawEvery=10`);
await visitor.logsIn();
const count = () => page.evaluate(() => window.journey.loaded.length);
// The buttons' pictures come a little later than the lobby itself.
await page.waitForTimeout(500);
const lobby = await count();
await page.waitForTimeout(5000);
await visitor.closesOffers();
await visitor.taps('Quick start');
await visitor.sees('Scatter');
const room = await count();
await visitor.plays(40, () => 0.5);
const loaded = await page.evaluate(() => window.journey.loaded);
// A returning player sees another window first.
await page.reload();
await visitor.sees('Quick start');
await page.waitForTimeout(10_000);
const again = await page.evaluate(() => window.journey.loaded);
loaded.push(...again.slice(again.indexOf('prefab:scene/ViewMain')));
await browser.close();
await stop();
rmSync(data, { recursive: true, force: true });

/** How many files were loaded before each screen. The last part has what the first catches and the next visit show. */
const ends = { login: loaded.indexOf('prefab:scene/ViewLogin'), lobby, room, play: loaded.length };
/** Which pictures of these folders are shown depends on the day and on the other players, so take all of them. */
const rests: FirstScreens = { play: { 'i18n/sprite/*/hall/btn': [], 'res/ui/wang': [] } };
const screens: FirstScreens = {};
const known = new Set<string>();
let from = 0;
for (const [screen, to] of Object.entries(ends)) {
  const paths: Record<string, string[]> = { ...rests[screen] };
  for (const atlas of Object.keys(paths)) known.add(atlas);
  for (const id of loaded.slice(from, to)) {
    const [kind = '', path = ''] = id.replace(/i18n\/sprite\/\w+/, 'i18n/sprite/*').split(':');
    const isWhole = ['atlas', 'skeleton', 'font'].includes(kind);
    const cut = isWhole ? path.length : path.lastIndexOf('/');
    const atlas = path.slice(0, cut);
    if (known.has(path) || known.has(atlas) || !(isWhole || kind === 'frame' || kind === 'strip')) continue;
    known.add(path);
    paths[atlas] = isWhole ? [] : [...(paths[atlas] ?? []), path.slice(cut + 1)].sort();
  }
  screens[screen] = paths;
  from = to;
}
await writeWhole('resources/first.json', `${JSON.stringify(screens, null, 2)}\n`);
process.exit();
