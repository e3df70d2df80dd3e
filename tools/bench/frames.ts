import type { CDPSession, Page } from 'playwright-core';

/** What a frame of the page has cost. */
export interface Frame {
  /** Milliseconds of script. */
  time: number;
  draws: number;
  /** Rectangles in them. */
  pictures: number;
  /** Texts were painted anew. */
  hasTexts: boolean;
}

declare global {
  interface Window {
    /** Has the page make so many frames, as fast as it can. For the page, each is a sixtieth of a second later. */
    playFrames(count: number): Promise<Frame[]>;
    /** What others than the player's device do. It doesn't count. */
    betweenFrames?(): Promise<void>;
  }
}

/** Has every frame of a page measured in the same way, whichever program draws it. Before the page is opened. */
export async function watchFrames(page: Page): Promise<void> {
  await page.addInitScript(() => {
    const counts = { draws: 0, pictures: 0, texts: 0 };
    // Counted but not drawn: without a graphics card, the script would mostly wait for the drawing.
    for (const { prototype } of [WebGLRenderingContext, WebGL2RenderingContext]) {
      Object.assign(prototype, {
        drawElements(_mode: number, corners: number) {
          counts.draws++;
          counts.pictures += corners / 6;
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
    // What runs between two frames counts for the second.
    let between = 0;
    const wait = setTimeout;
    Object.assign(window, {
      setTimeout(run: () => void, delay?: number) {
        return wait(() => {
          const start = performance.now();
          run();
          between += performance.now() - start;
        }, delay);
      },
    });
    let waiting: FrameRequestCallback[] = [];
    let now = performance.now();
    window.requestAnimationFrame = (run) => waiting.push(run);
    window.playFrames = async (count) => {
      const frames: Frame[] = [];
      while (frames.length < count) {
        await window.betweenFrames?.();
        const runs = waiting;
        waiting = [];
        now += 1000 / 60;
        counts.draws = counts.pictures = counts.texts = 0;
        const start = performance.now();
        for (const run of runs) run(now);
        const { draws, pictures, texts } = counts;
        frames.push({ time: performance.now() - start + between, draws, pictures, hasTexts: texts > 0 });
        // What has been loaded, and what the graphics card was told, get their turn.
        between = 0;
        await new Promise<void>((go) => wait(go));
      }
      return frames;
    };
  });
}

/** The next frames of a page, with its processor so many times slower. */
export async function nextFrames(page: Page, devtools: CDPSession, count: number, slower = 1): Promise<Frame[]> {
  if (slower !== 1) await devtools.send('Emulation.setCPUThrottlingRate', { rate: slower });
  const frames = await page.evaluate((wanted) => window.playFrames(wanted), count);
  if (slower !== 1) await devtools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  return frames;
}

/** The value that so great a part of them doesn't exceed. */
export function quantile(values: readonly number[], part: number): number {
  return [...values].sort((a, b) => a - b)[Math.floor(values.length * part)] ?? Number.NaN;
}
