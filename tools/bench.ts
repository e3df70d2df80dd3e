/*
 * Measures how much script time the frames of several programs take, side by side in one browser.
 * It serves and opens the chosen programs, plays them until they are warm, then takes turns at
 * normal speed and again with a slowed processor. The frames gather in one map, from which the
 * table is printed. Profiles, arrivals and heap growth come after that table, because they play
 * the same pages further; the window test opens a page of its own.
 */
import { parseArgs } from 'node:util';
import type { CDPSession, Page } from 'playwright-core';
import { type Frame, nextFrames, quantile, watchFrames } from './bench/frames';
import { hottest } from './bench/hottest';
import { serve } from './bench/serve';
import { launchBrowser } from './browser';

/**
 * The order counts: it is the order of the turns and of the table, and the rooms must stay last
 * for the growth measurement to find one. Each address becomes the page's query, and one that
 * starts with "room" marks a game room.
 */
const programs = {
  engine: { title: 'whole engine', address: 'phaser' },
  pairless: { title: 'the same without collisions', address: 'phaser&pairs=0' },
  bare: { title: 'bare renderer', address: 'pixi' },
  room: { title: 'room, 150 fish of frames', address: 'room' },
  skeletons: { title: 'room, 60 of them skeletons', address: 'room&skeletons=60' },
};
type Program = keyof typeof programs;
const names = Object.keys(programs) as Program[];
const usage = `npm run bench -- [NAME…]   Measures the script of a full fishing room, and an equally busy sea in two other programs.
  NAME       ${names.join(', ')}, arrivals, growth, windows: measures only these
  --turns    how often each program is measured (default 8)
  --profile  lists the functions in which each program spends its time`;
const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    turns: { type: 'string', default: '8' },
    profile: { type: 'boolean', default: false },
    help: { type: 'boolean', default: false },
  },
});
if (values.help) {
  console.log(usage);
  process.exit();
}
/**
 * Without names everything is wanted. Names aren't checked, so an unknown one matches nothing.
 */
const wants = (name: string) => positionals.length === 0 || positionals.includes(name);

interface Measured {
  page: Page;
  devtools: CDPSession;
  usual: Frame[];
  slow: Frame[];
}
const measured = new Map<Program, Measured>();

const began = Date.now();
const tell = (what: string) => console.log(`${((Date.now() - began) / 1000).toFixed(0).padStart(3)} s  ${what}`);
// An early stop still prints the frames gathered so far. The map has to exist before these
// handlers are set, because report reads it.
for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  process.once(signal, () => {
    report();
    process.exit(1);
  });
}

tell('building');
const address = await serve({
  phaser: 'tools/bench/peers/phaser.ts',
  pixi: 'tools/bench/peers/pixi.ts',
  room: 'tools/bench/room.ts',
  windows: 'tools/bench/windows.ts',
});
const browser = await launchBrowser();
tell('opening');
const isRoom = (name: Program) => programs[name].address.startsWith('room');
const afterwards = ['arrivals', 'growth'].filter(wants);
/**
 * Arrivals and growth need a room to play in, so asking for either opens the room even if it
 * wasn't named.
 */
const chosen = names.filter((name) => wants(name) || (name === 'room' && afterwards.length > 0));
/**
 * open reads address, browser and isRoom, so it can't be called before those constants are set.
 */
const opened = await Promise.all(chosen.map(open));
// Filled in the chosen order, whichever page was ready first, because the map's order decides the
// turns.
for (const [i, name] of chosen.entries()) measured.set(name, opened[i] as Measured);
// The programs take turns, so that a change of the machine's load affects all of them.
for (let turn = 1; turn <= Number(values.turns); turn++) {
  tell(`turn ${turn} of ${values.turns}`);
  for (const one of measured.values()) one.usual.push(...(await turnOf(one, 60)));
}
tell('four times slower');
// The slow frames are kept apart from the usual ones, and are half as many for each turn: 8 turns
// give 240 instead of 480.
for (let turn = 1; turn <= Number(values.turns); turn++) {
  for (const one of measured.values()) one.slow.push(...(await turnOf(one, 30, 4)));
}
report();
for (const [name, { page, devtools }] of measured) {
  if (values.profile) console.log(`\n${programs[name].title}\n${await hottest(page, devtools, `.cache/bench/${name}.cpuprofile`)}`);
  if (!isRoom(name)) continue;
  if (wants('arrivals')) console.log(`${programs[name].title}: ${await arrivalsIn(page, devtools)}`);
  // Measuring the last room is enough.
  if (wants('growth') && name === chosen.at(-1)) console.log(`${programs[name].title}: ${await growthOf(page, devtools)}`);
}
if (wants('windows')) console.log(await openWindows(1000));
await browser.close();
process.exit();

/**
 * Measures some frames of one program. The first ones are left out: they are slow, because the other programs have used the processor's
 * cache.
 */
async function turnOf({ page, devtools }: Measured, count: number, slower = 1): Promise<Frame[]> {
  await nextFrames(page, devtools, 10, slower);
  return nextFrames(page, devtools, count, slower);
}

async function open(name: Program): Promise<Measured> {
  const page = await browser.newPage({ viewport: { width: 1334, height: 750 } });
  page.on('pageerror', (error) => console.error(`${name}: ${error.message}`));
  await watchFrames(page);
  await page.goto(`${address}?${programs[name].address}`, { timeout: 120_000 });
  // Polls by timer, because watchFrames holds back animation frame callbacks until playFrames runs
  // them.
  if (isRoom(name)) await page.waitForFunction(() => 'isReady' in window, null, { polling: 50 });
  const devtools = await page.context().newCDPSession(page);
  // The page's animation callbacks run only while frames are played, so waiting alone wouldn't
  // bring a room further. Programs that define no isReady count as ready after the first 100
  // frames.
  do await nextFrames(page, devtools, 100);
  while (!(await page.evaluate(() => window.isReady?.() ?? true)));
  // Plays until the browser has compiled all code that runs often, as it has for a player after some minutes.
  await nextFrames(page, devtools, 1500);
  return { page, devtools, usual: [], slow: [] };
}

function middle(frames: Frame[], what: 'pictures' | 'draws'): number {
  return quantile(
    frames.map((frame) => frame[what]),
    0.5,
  );
}

function report(): void {
  const times = (frames: Frame[], part: number) =>
    quantile(
      frames.map(({ time }) => time),
      part,
    );
  // If the engine wasn't measured, this is NaN, which counts as false below and drops the
  // comparison. Otherwise a median of 3 ms against the engine's 4 ms shows as 0.75.
  const whole = times(measured.get('engine')?.usual ?? [], 0.5);
  console.log(
    '\nMilliseconds of script in a frame: the median, and the most that 95 of 100 frames take; then both with a processor four times slower',
  );
  for (const name of names) {
    const { usual, slow } = measured.get(name) ?? {};
    // Skips programs that weren't chosen or have no frames yet, as after an early stop.
    if (!usual?.length || !slow) continue;
    const both = (frames: Frame[]) => `${times(frames, 0.5).toFixed(2)} ${times(frames, 0.95).toFixed(2)}`.padEnd(11);
    const withTexts = usual.filter(({ hasTexts }) => hasTexts).length;
    console.log(
      [
        programs[name].title.padEnd(31),
        both(usual),
        both(slow),
        whole ? `${(times(usual, 0.5) / whole).toFixed(2)} of the whole engine's time` : '',
        `${middle(usual, 'pictures')} pictures in ${middle(usual, 'draws')} draws`,
        withTexts > 0 ? `new texts in ${withTexts} of ${usual.length} frames` : '',
      ]
        .filter(Boolean)
        .join('   '),
    );
  }
}

/** The longest frame when a boss or a formation comes. */
async function arrivalsIn(page: Page, devtools: CDPSession): Promise<string> {
  const longest: string[] = [];
  for (const what of ['boss', 'formation'] as const) {
    await page.evaluate((one) => window.arrive(one), what);
    // 90 frames are one and a half seconds of game time, counted from the arrival.
    const times = (await nextFrames(page, devtools, 90)).map(({ time }) => time);
    longest.push(`${what} ${Math.max(...times).toFixed(1)} ms`);
  }
  return `the longest frame with a ${longest.join(', with a ')}`;
}

async function heapOf(devtools: CDPSession): Promise<number> {
  // Without a collection first, garbage that happens to be waiting would count as growth.
  await devtools.send('HeapProfiler.collectGarbage');
  return (await devtools.send('Runtime.getHeapUsage')).usedSize / 1024;
}

/** How much memory a frame allocates, and how much the heap grows in half a minute of play. */
async function growthOf(page: Page, devtools: CDPSession): Promise<string> {
  // Objects that were already collected must be included; otherwise the profile would show what
  // survived, not what was allocated.
  const options = { samplingInterval: 4096, includeObjectsCollectedByMajorGC: true, includeObjectsCollectedByMinorGC: true };
  await devtools.send('HeapProfiler.startSampling', options);
  await nextFrames(page, devtools, 200);
  const { profile } = await devtools.send('HeapProfiler.stopSampling');
  // The divisor 200 must match the frames played while sampling: 20,480,000 bytes make 100 KB a
  // frame.
  const each = profile.samples.reduce((sum, { size }) => sum + size, 0) / 200 / 1024;
  // At first the heap also grows because the game caches things that it will need again.
  await nextFrames(page, devtools, 1800);
  const before = await heapOf(devtools);
  await nextFrames(page, devtools, 1800);
  return `${each.toFixed(0)} KB allocated in a frame, ${((await heapOf(devtools)) - before).toFixed(0)} KB more heap after another half a minute`;
}

/** How many textures and how much memory are left over after a window was opened and closed so many times. */
async function openWindows(times: number): Promise<string> {
  const page = await browser.newPage({ viewport: { width: 667, height: 375 } });
  // The counting wrappers have to be in place before the page's own scripts create textures. They
  // pass on the context as this, which the browser's methods require.
  await page.addInitScript(() => {
    const counter = window as unknown as { textures: number };
    counter.textures = 0;
    const { createTexture, deleteTexture } = WebGL2RenderingContext.prototype;
    WebGL2RenderingContext.prototype.createTexture = function () {
      counter.textures++;
      return createTexture.call(this);
    };
    WebGL2RenderingContext.prototype.deleteTexture = function (texture) {
      // Deleting null is allowed in WebGL and frees nothing, so it mustn't lower the count.
      if (texture) counter.textures--;
      deleteTexture.call(this, texture);
    };
  });
  await page.goto(`${address}?windows`);
  await page.waitForFunction(() => 'openAndClose' in window);
  const devtools = await page.context().newCDPSession(page);
  const measure = async () => ({
    heap: await heapOf(devtools),
    textures: await page.evaluate(() => (window as unknown as { textures: number }).textures),
  });
  // The first 50 rounds fill whatever is loaded or cached once, so that the difference shows only
  // what later rounds leave behind.
  await page.evaluate(() => window.openAndClose(50));
  const before = await measure();
  await page.evaluate((count) => window.openAndClose(count), times);
  const after = await measure();
  return `a window opened and closed ${times} times: ${after.textures - before.textures} more textures, ${Math.round(after.heap - before.heap)} KB more heap`;
}
