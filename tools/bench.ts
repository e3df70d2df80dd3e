import type { Page } from 'playwright-core';
import { createServer } from 'vite';
import { allocation, type Frame, nextFrames, quantile, watchFrames } from './bench/frames';
import { launchBrowser } from './browser';
import { buildProto } from './proto/build';

// The script of the fishing room with a full sea, and as busy a sea in two other programs, in turn, so that all see the same machine.
const rounds = Number(process.argv[2] ?? 3);
const room = 'stage.html?run=/tools/bench/room.ts';
const programs = {
  'bare renderer': 'bench/peers/pixi.html',
  'whole engine': 'bench/peers/phaser.html',
  'the same without testing pairs': 'bench/peers/phaser.html?pairs=0',
  'room, 150 fish of frames': room,
  'room, 60 of them skeletons': `${room}&skeletons=60`,
};
type Program = keyof typeof programs;

await buildProto();
const server = await createServer({
  configLoader: 'native',
  logLevel: 'error',
  // Without these headers the browser's clock is too coarse.
  server: {
    port: 0,
    watch: null,
    hmr: false,
    headers: { 'Cross-Origin-Opener-Policy': 'same-origin', 'Cross-Origin-Embedder-Policy': 'require-corp' },
  },
  optimizeDeps: { include: ['phaser', 'pixi.js'] },
});
await server.listen();
const browser = await launchBrowser();
const frames = new Map<Program, { usual: Frame[]; slow: Frame[]; bytes: number }>();
const arrivals: Record<string, number> = {};
let garbage = 0;
for (let round = 0; round < rounds; round++) {
  for (const [name, path] of Object.entries(programs) as [Program, string][]) {
    const page = await browser.newPage({ viewport: { width: 1334, height: 750 } });
    page.on('pageerror', (error) => console.error(`${name}: ${error.message}`));
    await watchFrames(page);
    await page.goto(`${server.resolvedUrls?.local[0]}tools/${path}`);
    const isRoom = path.startsWith(room);
    if (isRoom) await page.waitForFunction(() => 'arrivals' in window, null, { timeout: 240_000 });
    await nextFrames(page, 100);
    const seen = frames.get(name) ?? { usual: [], slow: [], bytes: 0 };
    frames.set(name, seen);
    seen.usual.push(...(await nextFrames(page, 300)));
    seen.slow.push(...(await nextFrames(page, 200, 4)));
    seen.bytes = await allocation(page, 200);
    if (isRoom && round === rounds - 1) {
      for (const what of ['boss', 'formation'] as const) {
        await page.evaluate((one) => window.arrivals[one](), what);
        arrivals[what] = Math.max(arrivals[what] ?? 0, ...(await nextFrames(page, 90)).map(({ time }) => time));
      }
      garbage = await growthOf(page);
    }
    await page.close();
  }
}
const windows = await openWindows(1000);
await browser.close();
await server.close();

const usual = (name: Program) => frames.get(name)?.usual ?? [];
const median = (name: Program) =>
  quantile(
    usual(name).map(({ time }) => time),
    0.5,
  );
console.log('milliseconds of script in a frame, and that of 95 of 100 frames; then with the processor four times slower');
for (const [name, { slow, bytes }] of frames) {
  const [plain, texts] = [false, true].map((hasTexts) => usual(name).filter((frame) => frame.hasTexts === hasTexts));
  const times = (list: Frame[] = []) => {
    const values = list.map(({ time }) => time);
    return `${quantile(values, 0.5).toFixed(2)} ${quantile(values, 0.95).toFixed(2)}`;
  };
  const draws = quantile(
    usual(name).map((frame) => frame.draws),
    0.5,
  );
  console.log(
    [
      name.padEnd(31),
      times(usual(name)).padEnd(11),
      times(slow).padEnd(11),
      `${(median(name) / median('whole engine')).toFixed(2)} of the whole engine's`,
      `${draws} draws`,
      `${Math.round(bytes / 1024)} KB`,
      texts?.length ? `with new texts ${times(texts)} (${texts.length} of ${texts.length + (plain?.length ?? 0)})` : '',
    ].join('   '),
  );
}
console.log(`the longest frame when a boss comes ${arrivals.boss?.toFixed(1)} ms, a formation ${arrivals.formation?.toFixed(1)} ms`);
console.log(`900 frames later the heap has ${garbage} KB more`);
console.log(`a window opened and closed 1000 times: ${windows.textures} more textures, ${windows.heap} KB more heap`);
process.exit();

async function heapOf(page: Page): Promise<number> {
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('HeapProfiler.collectGarbage');
  return (await devtools.send('Runtime.getHeapUsage')).usedSize / 1024;
}

/** Kilobytes that a while of play leaves behind. */
async function growthOf(page: Page): Promise<number> {
  const before = await heapOf(page);
  await nextFrames(page, 900);
  return Math.round((await heapOf(page)) - before);
}

/** What is left behind when a window has come and gone so many times. */
async function openWindows(times: number): Promise<{ textures: number; heap: number }> {
  const page = await browser.newPage({ viewport: { width: 667, height: 375 } });
  await page.addInitScript(() => {
    const counter = window as unknown as { textures: number };
    counter.textures = 0;
    const { createTexture, deleteTexture } = WebGL2RenderingContext.prototype;
    WebGL2RenderingContext.prototype.createTexture = function () {
      counter.textures++;
      return createTexture.call(this);
    };
    WebGL2RenderingContext.prototype.deleteTexture = function (texture) {
      if (texture) counter.textures--;
      deleteTexture.call(this, texture);
    };
  });
  await page.goto(`${server.resolvedUrls?.local[0]}tools/stage.html?run=/tools/bench/windows.ts`);
  await page.waitForFunction(() => 'openAndClose' in window, null, { timeout: 90_000 });
  const measure = async () => ({
    heap: await heapOf(page),
    textures: await page.evaluate(() => (window as unknown as { textures: number }).textures),
  });
  await page.evaluate(() => window.openAndClose(50));
  const before = await measure();
  await page.evaluate((count) => window.openAndClose(count), times);
  const after = await measure();
  await page.close();
  return { textures: after.textures - before.textures, heap: Math.round(after.heap - before.heap) };
}
