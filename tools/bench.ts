import type { Page } from 'playwright-core';
import { createServer } from 'vite';
import { launchBrowser } from './browser';
import { buildProto } from './proto/build';

// A full sea in our engine and the same busy sea in two other programs, in turn, so that all see the same machine.
const rounds = Number(process.argv[2] ?? 3);
const programs = {
  'bare renderer': 'bench/peers/pixi.html',
  'whole engine': 'bench/peers/phaser.html',
  ours: 'stage.html?run=/tools/bench/sea.ts',
  'ours, 60 skeletons and labels': 'stage.html?run=/tools/bench/sea.ts&skeletons=60',
};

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
const medians: Record<string, number[]> = {};
for (let round = 0; round < rounds; round++) {
  for (const [name, path] of Object.entries(programs)) {
    const page = await browser.newPage({ viewport: { width: 1334, height: 750 } });
    page.on('pageerror', (error) => console.error(`${name}: ${error.message}`));
    await page.goto(`${server.resolvedUrls?.local[0]}tools/${path}`);
    const { median } = await resultOf(page);
    medians[name] = [...(medians[name] ?? []), median];
    await page.close();
  }
}
const windows = await openWindows(1000);
await browser.close();
await server.close();

const time = (name: keyof typeof programs) => middle(medians[name] ?? []);
for (const name of Object.keys(programs) as (keyof typeof programs)[]) {
  const ratio = time(name) / time('whole engine');
  console.log(`${name.padEnd(32)} ${time(name).toFixed(2)} ms a frame   ${ratio.toFixed(2)} of the whole engine's`);
}
console.log(`a window opened and closed 1000 times: ${windows.textures} more textures, ${windows.heap} KB more heap`);
process.exit();

async function resultOf(page: Page): Promise<{ median: number }> {
  const result = await page.waitForFunction(() => (window as unknown as { result?: { median: number } }).result, null, {
    timeout: 240_000,
  });
  return (await result.jsonValue()) as { median: number };
}

function middle(values: number[]): number {
  return [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;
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
  const devtools = await page.context().newCDPSession(page);
  const measure = async () => {
    await devtools.send('HeapProfiler.collectGarbage');
    const { usedSize } = await devtools.send('Runtime.getHeapUsage');
    return { heap: usedSize / 1024, textures: await page.evaluate(() => (window as unknown as { textures: number }).textures) };
  };
  await page.evaluate(() => window.openAndClose(50));
  const before = await measure();
  await page.evaluate((count) => window.openAndClose(count), times);
  const after = await measure();
  await page.close();
  return { textures: after.textures - before.textures, heap: Math.round(after.heap - before.heap) };
}
