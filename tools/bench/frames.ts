import type { CDPSession, Page } from 'playwright-core';

/** The cost of one frame of the page. */
export interface Frame {
  /** How many milliseconds the script ran. */
  time: number;
  draws: number;
  /** The number of rectangles that were drawn. */
  pictures: number;
  /** Whether any text was painted. */
  hasTexts: boolean;
}

declare global {
  interface Window {
    /** Plays so many frames as fast as the page can. The page is told that each takes a sixtieth of a second. */
    playFrames(count: number): Promise<Frame[]>;
    /** Called before each frame, for work that a player's device wouldn't do. Its time isn't measured. */
    betweenFrames?(): Promise<void>;
  }
}

/** Makes a page measure its frames, in the same way for every program. Must be called before the page is opened. */
export async function watchFrames(page: Page): Promise<void> {
  await page.addInitScript(() => {
    const counts = { draws: 0, pictures: 0, texts: 0 };
    // Draw calls are counted but not carried out: without a graphics card, the script would mostly wait for them.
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
    // The time of scripts that run between two frames is added to the second frame.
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
        // Leaves time for loaded files and for the graphics card's commands.
        between = 0;
        await new Promise<void>((go) => wait(go));
      }
      return frames;
    };
  });
}

/** Plays the next frames of a page, with a processor that is so many times slower. */
export async function nextFrames(page: Page, devtools: CDPSession, count: number, slower = 1): Promise<Frame[]> {
  if (slower !== 1) await devtools.send('Emulation.setCPUThrottlingRate', { rate: slower });
  const frames = await page.evaluate((wanted) => window.playFrames(wanted), count);
  if (slower !== 1) await devtools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  return frames;
}

/** The value below which this part of all values lies: 0.5 gives the middle one. */
export function quantile(values: readonly number[], part: number): number {
  return [...values].sort((a, b) => a - b)[Math.floor(values.length * part)] ?? Number.NaN;
}
