/*
 * Measures built pages in a throttled browser behind a slowed connection, and prints the results.
 * The top level runs first to last: it reads the options, builds the page if no folder was given,
 * makes the visits, prints their medians, then plays in a room and reports long frames. Each
 * measurement gets a server of its own with empty data, so none inherits players from another.
 * Visits slow the browser itself, whereas play runs at full speed and scales the recorded times
 * afterwards.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import type { BrowserContext } from 'playwright-core';
import { readFrames } from '#proto/frame';
import { messageAt } from '#proto/messages';
import { startServer } from '../server/main';
import { direct } from '../server/testing/call';
import { quantile } from './bench/frames';
import { launchBrowser } from './browser';
import { buildPage } from './buildPage';
import { longFrames, traced, tracedCauses } from './phone/longFrames';
import { slowLine } from './phone/slowLine';
import { seeded } from './seeded';
import { profileFor, Visitor } from './visitor';

const usage = `node tools/run.mjs phone [PAGE…]   Measures how long a weak phone with a slow connection takes to the first shot, and which frames are long.
  PAGE      folders with built pages, which are measured in turns; without any, the page is built and measured
  --visits  how often each page is visited, first by a new player and then by the same player again (default 3)
  --play    seconds of play afterwards (default 120; with 0, nobody plays)
  --room    the room for that, such as "by 3" (default "by 1")
  --causes  lists the functions that took the time of long frames; this makes some frames longer
  --files   lists the files that each visit loads: when they were requested, when they had arrived, and their kilobytes`;
/**
 * Values arrive as strings and are converted where they are used. An unknown option makes
 * `parseArgs` throw.
 */
const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    visits: { type: 'string', default: '3' },
    play: { type: 'string', default: '120' },
    room: { type: 'string', default: 'by 1' },
    causes: { type: 'boolean', default: false },
    files: { type: 'boolean', default: false },
    help: { type: 'boolean', default: false },
  },
});
if (values.help) {
  console.log(usage);
  process.exit();
}

/** The page runs on a processor so many times slower than this one, with a connection of 1.6 Mbit/s and 150 ms until an answer begins. */
const slower = 4;
/**
 * The rate counts bytes: 200,000 a second times 8 bits are 1.6 Mbit/s.
 */
const line = { rate: 200_000, latency: 150 };
const size = { width: 844, height: 390 };
/** Milliseconds for which a person looks at a screen before they tap. */
const look = 1000;

/** How long a visit took: seconds from opening the page to each screen, and how much was loaded until the first shot. */
interface Visit {
  login: number;
  lobby: number;
  shot: number;
  kilobytes: number;
  files: number;
}

if (positionals.length === 0) await buildPage();
const pages = positionals.length > 0 ? positionals : ['dist'];
const browser = await launchBrowser();
const visits = new Map(pages.map((page) => [page, { first: [] as Visit[], again: [] as Visit[] }]));
// Each turn visits every page once, so a machine that gets slower meanwhile affects all pages
// instead of the last one.
for (let turn = 1; turn <= Number(values.visits); turn++) {
  for (const [page, { first, again }] of visits) {
    await withServer(page, async (address) => {
      // Both visits share this context and server. The second one therefore finds what the first
      // has stored in the browser, and its player is still known, so it expects no login screen.
      const context = await browser.newContext({ viewport: size, hasTouch: true });
      first.push(await visit(context, address, true));
      again.push(await visit(context, address, false));
      await context.close();
    });
  }
}
if (Number(values.visits) > 0) tellVisits();
if (Number(values.play) > 0) for (const page of pages) await withServer(page, (address, port) => play(address, port, page));
await browser.close();
process.exit();

function tellVisits(): void {
  for (const [page, both] of visits) {
    console.log(`\n${page}: medians of ${values.visits}`);
    for (const [which, all] of Object.entries(both)) {
      const middle = (what: keyof Visit, digits = 1) =>
        quantile(
          all.map((one) => one[what]),
          0.5,
        ).toFixed(digits);
      // A returning player skips the login, so its time stays 0 there and isn't printed.
      const login = which === 'first' ? `login ${middle('login')} s, ` : '';
      const rest = `lobby ${middle('lobby')} s, shot ${middle('shot')} s, ${middle('kilobytes', 0)} KB in ${middle('files', 0)} answers`;
      console.log(`  ${which} visit: ${login}${rest}`);
    }
  }
}

function sum(numbers: number[]): number {
  return numbers.reduce((all, one) => all + one, 0);
}

/**
 * Runs `use` between starting and removing a server with a temporary data folder. The address
 * leads through the slow line, but the port is the server's own, so orders sent to it directly
 * aren't delayed.
 */
async function withServer(page: string, use: (address: string, port: number) => Promise<void>): Promise<void> {
  const data = mkdtempSync(join(tmpdir(), 'phone-'));
  const server = await startServer({ port: 0, page, data, director: true, random: seeded(1), log: () => {} });
  const { port, close } = await slowLine(server.port, line.rate, line.latency);
  await use(`http://127.0.0.1:${port}/?journey`, server.port);
  close();
  await server.stop();
  rmSync(data, { recursive: true, force: true });
}

/**
 * Opens a page without loading anything yet: the init script and the throttling must be in place
 * before the caller goes to an address. A `rate` of 1 leaves the processor at full speed.
 */
async function open(context: BrowserContext, rate = slower) {
  const page = await context.newPage();
  page.on('pageerror', ({ message }) => console.log(`  ${message}`));
  page.on('console', (message) => message.type() === 'error' && console.log(`  ${message.text().slice(0, 300)}`));
  // Draw calls are left out: without a graphics card, the machine would spend most of the time on them.
  await page.addInitScript(() => {
    WebGL2RenderingContext.prototype.drawElements = () => {};
  });
  const devtools = await context.newCDPSession(page);
  await devtools.send('Network.enable');
  await devtools.send('Emulation.setCPUThrottlingRate', { rate });
  return { page, visitor: new Visitor(page, devtools) };
}

/** Measures the way from opening the page to the player's first shot. */
async function visit(context: BrowserContext, address: string, isNew: boolean): Promise<Visit> {
  const { page, visitor } = await open(context);
  const files: { name: string; from: number; to: number; bytes: number }[] = [];
  let hasShot = false;
  // Request timings give `startTime` as wall-clock milliseconds, hence `Date.now()`, and
  // `responseEnd` relative to that start. A request that starts 400 ms after opening and ends 250
  // ms later runs from 0.4 to 0.65.
  const opened = Date.now();
  page.on('requestfinished', async (request) => {
    const { startTime, responseEnd } = request.timing();
    // The sizes of requests that are cut off when the page closes aren't known.
    const { responseBodySize, responseHeadersSize } = await request.sizes().catch(() => ({ responseBodySize: 0, responseHeadersSize: 0 }));
    const from = (startTime - opened) / 1000;
    files.push({
      name: new URL(request.url()).pathname,
      from,
      to: from + responseEnd / 1000,
      bytes: responseBodySize + responseHeadersSize,
    });
  });
  page.on('websocket', (socket) =>
    socket.on('framesent', ({ payload }) => {
      const { frames } = readFrames(typeof payload === 'string' ? Buffer.from(payload) : payload);
      // Once true, this stays true: later messages without a shot can't reset it.
      hasShot ||= frames.some(({ main, sub }) => messageAt(main, sub) === 'GameFire');
    }),
  );
  // Waits until the page shows something and returns the seconds since the page began to load. The
  // time is read inside the page when the thing is found, so the way back to this process doesn't
  // count; polling makes it up to about 50 ms late.
  const comes = async (what: string) => {
    const found = await page.waitForFunction((name) => window.journey?.find(name) && performance.now(), what, {
      polling: 50,
      timeout: 120_000,
    });
    return Number(await found.jsonValue()) / 1000;
  };
  // Clicks on something if it is there, and tells whether it was, so that calls can be chained
  // with `||` until one succeeds.
  const tap = async (what: string) => {
    const place = await page.evaluate((name) => window.journey.find(name), what);
    if (place) await page.mouse.click(place.x, place.y);
    return place !== null;
  };
  await page.goto(address);
  let login = 0;
  if (isNew) {
    login = await comes('Guest Login');
    // The agreement is ticked before the login button is pressed. The waits count towards the
    // lobby and shot times, as they would for a person.
    for (const button of ['agreeTog', 'Guest Login']) {
      await page.waitForTimeout(look);
      await tap(button);
    }
  }
  const lobby = await comes('Quick start');
  await page.waitForTimeout(look);
  // Each round makes one click. When no window or lobby button is left, it goes to a spot in the
  // room, about (338, 156), to fire. The socket listener above ends the loop by setting `hasShot`
  // during one of the waits.
  while (!hasShot) {
    // Windows that opened by themselves cover the lobby, so close them first.
    if (!((await tap('closeBtn')) || (await tap('Claim')) || (await tap('Quick start')))) {
      await page.mouse.click(size.width * 0.4, size.height * 0.4);
    }
    await page.waitForTimeout(300);
  }
  // This is read after the loop's pause, so it can lie some 300 ms behind the message itself.
  const shot = await page.evaluate(() => performance.now() / 1000);
  const texts = await visitor.texts();
  await page.close();
  // Such a shot would mean that the measured way wasn't the one through the lobby into a room, so
  // the figures would be worthless.
  if (texts.includes('Quick start')) throw new Error('a shot was fired while the lobby was open');
  const all = files.sort((a, b) => a.from - b.from);
  if (values.files) {
    console.log(`\nlogin ${login.toFixed(1)} s, lobby ${lobby.toFixed(1)} s, shot ${shot.toFixed(1)} s`);
    for (const { name, from, to, bytes } of all) {
      console.log(`${from.toFixed(1).padStart(6)} ${to.toFixed(1).padStart(6)} ${(bytes / 1000).toFixed(1).padStart(7)}  ${name}`);
    }
  }
  // Answers with no known size add nothing to the kilobytes and aren't counted as files.
  return { login, lobby, shot, kilobytes: sum(all.map(({ bytes }) => bytes)) / 1000, files: all.filter(({ bytes }) => bytes > 0).length };
}

/**
 * Plays in a room and reports the long frames. Here the page runs at full speed, and the time of its own thread is multiplied by how much
 * slower the phone is. If the browser slowed the page down, the result would depend on what else runs on this machine.
 */
async function play(address: string, port: number, folder: string): Promise<void> {
  const { page, visitor } = await open(await browser.newContext({ viewport: size, hasTouch: true }), 1);
  await page.goto(address);
  const who = await visitor.logsIn();
  // The account must exist before its profile can be set, so this follows the login. The reload
  // then lets the page start with the new profile.
  await direct(port, 'account', { who, profile: profileFor(values.room) });
  await page.reload();
  await visitor.sees('Quick start');
  await page.waitForTimeout(look);
  await visitor.closesOffers();
  await visitor.entersRoom(values.room);
  await visitor.sees('Scatter');
  // The room is still being built.
  await page.waitForTimeout(3000);
  await browser.startTracing(page, { categories: values.causes ? tracedCauses : traced });
  // The same seed for each folder gives the visitor the same random numbers, which keeps the pages
  // comparable.
  await visitor.plays(Number(values.play), seeded(1));
  const trace = String(await browser.stopTracing());
  if (process.env.TRACE) writeFileSync(process.env.TRACE, trace);
  // The limit applies to the scaled time: 9 ms of work here count as 36 ms and are long, 8 ms
  // count as 32 ms and aren't.
  const { count, long } = longFrames(trace, 33, slower);
  await page.close();
  console.log(
    `\n${folder}: of ${count} frames in ${values.room}, ${long.length} took more than 33 ms, ${long.filter(({ time }) => time > 50).length} more than 50 ms`,
  );
  if (!values.causes) return;
  const sums = new Map<string, number>();
  // Adds up the causes of all long frames before the list below is cut to the 20 longest.
  for (const { causes } of long) for (const [cause, time] of causes) sums.set(cause, (sums.get(cause) ?? 0) + time);
  for (const { time, causes } of long.sort((a, b) => b.time - a.time).slice(0, 20))
    console.log(`  ${time.toFixed(0)} ms: ${most(causes, 4)}`);
  console.log(`  in all long frames: ${most(sums, 20)}`);
}

/**
 * Formats the largest entries, biggest first. With a count of 1, 12.4 ms for `a` and 30.6 ms for
 * `b` give `31 b`.
 */
function most(causes: Map<string, number>, count: number): string {
  const sorted = [...causes].sort((a, b) => b[1] - a[1]).slice(0, count);
  return sorted.map(([cause, time]) => `${time.toFixed(0)} ${cause}`).join(', ');
}
