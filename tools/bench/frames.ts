import type { Page } from 'playwright-core';

/** What a frame of the page has cost. */
export interface Frame {
  /** Milliseconds of script. */
  time: number;
  draws: number;
  /** Texts were painted anew. */
  hasTexts: boolean;
}

/** Has every frame of a page measured in the same way, whichever program draws it. Before the page is opened. */
export async function watchFrames(page: Page): Promise<void> {
  await page.addInitScript(() => {
    const frames: Frame[] = [];
    const counts = { draws: 0, texts: 0 };
    Object.assign(window, { frames });
    // Counted but not drawn: without a graphics card, the script would mostly wait for the drawing.
    for (const { prototype } of [WebGLRenderingContext, WebGL2RenderingContext]) {
      Object.assign(prototype, {
        drawElements() {
          counts.draws++;
        },
        drawArrays() {
          counts.draws++;
        },
      });
    }
    const write = CanvasRenderingContext2D.prototype.fillText;
    CanvasRenderingContext2D.prototype.fillText = function (...args) {
      counts.texts++;
      write.apply(this, args);
    };
    const ask = requestAnimationFrame.bind(window);
    window.requestAnimationFrame = (run) =>
      ask((now) => {
        counts.draws = counts.texts = 0;
        const start = performance.now();
        run(now);
        const time = performance.now() - start;
        // On screens of more than sixty frames a second, some are left out.
        if (counts.draws > 0) frames.push({ time, draws: counts.draws, hasTexts: counts.texts > 0 });
      });
  });
}

/** The next frames of a page, with its processor so many times slower. */
export async function nextFrames(page: Page, count: number, slower = 1): Promise<Frame[]> {
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slower });
  await page.evaluate(() => {
    (window as unknown as { frames: Frame[] }).frames.length = 0;
  });
  await page.waitForFunction((wanted) => (window as unknown as { frames: Frame[] }).frames.length >= wanted, count, { timeout: 240_000 });
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  return page.evaluate(() => (window as unknown as { frames: Frame[] }).frames);
}

/** Bytes that a frame allocates. */
export async function allocation(page: Page, count: number): Promise<number> {
  const devtools = await page.context().newCDPSession(page);
  const options = { samplingInterval: 4096, includeObjectsCollectedByMajorGC: true, includeObjectsCollectedByMinorGC: true };
  await devtools.send('HeapProfiler.startSampling', options);
  await nextFrames(page, count);
  const { profile } = await devtools.send('HeapProfiler.stopSampling');
  return profile.samples.reduce((sum, { size }) => sum + size, 0) / count;
}

/** The value that so great a part of them doesn't exceed. */
export function quantile(values: readonly number[], part: number): number {
  return [...values].sort((a, b) => a - b)[Math.floor(values.length * part)] ?? Number.NaN;
}
