import type { CDPSession, Page } from 'playwright-core';

/** Milliseconds after which something that should come counts as missing. */
const patience = 90_000;

/** Plays the game in a page that was opened with `?journey`: reads the texts on the screen and taps on them. */
export class Visitor {
  constructor(
    readonly page: Page,
    /** If given, the visitor plays with a finger through it, otherwise with the mouse. */
    private readonly devtools: CDPSession | null = null,
  ) {}

  texts(): Promise<string[]> {
    return this.page.evaluate(() => window.journey?.texts() ?? []);
  }

  /** Waits until a text is on the screen. It may be part of a longer one. */
  sees(text: string): Promise<void> {
    return this.waits(text, async () => (await this.texts()).some((shown) => shown.includes(text)));
  }

  /** Taps on a text or a node as soon as it has stopped moving. */
  async taps(what: string): Promise<void> {
    let before: { x?: number; y?: number; frame: number } | undefined;
    await this.waits(what, async () => {
      const now = await this.page.evaluate((name) => ({ ...window.journey?.find(name), frame: window.journey?.frame ?? 0 }), what);
      // The position can only be compared after some frames: on a slow page, nothing may have moved yet.
      if (before && now.frame < before.frame + 2) return false;
      const { x, y } = now;
      const isStill = x !== undefined && y !== undefined && x === before?.x && y === before.y;
      before = now;
      if (isStill) await this.page.mouse.click(x, y);
      return isStill;
    });
  }

  /** Closes the rewards and offers that have opened by themselves. */
  async closesWindows(): Promise<void> {
    for (;;) {
      const place = await this.page.evaluate(() => {
        const { find } = window.journey;
        // A button at the side of a room may also say “Claim”.
        return find('closeBtn') ?? (find('Win3AlertDrop') && find('Claim'));
      });
      if (!place) return;
      await this.page.mouse.click(place.x, place.y);
      await this.page.waitForTimeout(3000);
    }
  }

  /** Fires at different places, with pauses. `between` is called after each of them with the milliseconds that are left. */
  async plays(seconds: number, random: () => number, between?: (left: number) => Promise<unknown>): Promise<void> {
    const { width, height } = this.page.viewportSize() ?? { width: 0, height: 0 };
    const end = Date.now() + seconds * 1000;
    while (Date.now() < end) {
      await this.press(width * (0.2 + 0.6 * random()), height * (0.25 + 0.4 * random()));
      await this.page.waitForTimeout(300 + 4000 * random());
      await this.lift();
      await this.page.waitForTimeout(800 * random());
      await between?.(end - Date.now());
    }
  }

  private async press(x: number, y: number): Promise<void> {
    if (this.devtools) await this.devtools.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x, y }] });
    else {
      await this.page.mouse.move(x, y);
      await this.page.mouse.down();
    }
  }

  private async lift(): Promise<void> {
    if (this.devtools) await this.devtools.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
    else await this.page.mouse.up();
  }

  async waits(what: string, test: () => Promise<unknown>): Promise<void> {
    const end = Date.now() + patience;
    while (!(await test())) {
      if (Date.now() > end) throw new Error(`"${what}" didn't appear. The screen shows: ${(await this.texts()).join(' | ')}`);
      await this.page.waitForTimeout(500);
    }
  }
}
