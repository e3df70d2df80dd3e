import type { Browser, Page } from 'playwright-core';
import { inject } from 'vitest';
import { direct as call } from '../server/testing/call';
import { launchBrowser } from '../tools/browser';

let browser: Promise<Browser> | null = null;

/** Milliseconds to wait before something counts as missing. Far more than it should take, because the machine may be busy. */
const patience = 60_000;

/** Gives the local server's director an order and returns the answer. */
export async function direct(command: string, order: object): Promise<unknown> {
  const { status, reply } = await call(Number(new URL(inject('address')).port), command, order);
  if (status !== 200) throw new Error(`the director refused "${command}": ${reply}`);
  return reply ? JSON.parse(reply) : undefined;
}

/** A player with a browser of their own, who reads the texts on the screen and taps on them. */
export class Player {
  /** The errors that the page has thrown or logged. */
  readonly errors: string[] = [];

  private constructor(readonly page: Page) {
    page.on('pageerror', (error) => this.errors.push(error.message));
    page.on('console', (message) => {
      if (message.type() === 'error') this.errors.push(message.text());
    });
  }

  /**
   * Opens the game in a new page. `prepare` may change the page before it loads, for example make its connection fail. The screen is small
   * and drawn only every tenth frame: without a graphics card the browser would spend nearly all its time on drawing.
   */
  static async arrive(query = 'drawEvery=10', size = {}, prepare?: (page: Page) => Promise<unknown>): Promise<Player> {
    browser ??= launchBrowser();
    const context = await (await browser).newContext({ viewport: { width: 667, height: 375, ...size } });
    const player = new Player(await context.newPage());
    await prepare?.(player.page);
    await player.page.goto(`${inject('address')}/?journey&${query}`);
    return player;
  }

  static async closeBrowser(): Promise<void> {
    await (await browser)?.close();
    browser = null;
  }

  /** All texts on the screen that aren't hidden. */
  texts(): Promise<string[]> {
    return this.page.evaluate(() => window.journey.texts());
  }

  /** Waits until a text is on the screen. It may be part of a longer one. */
  async sees(text: string): Promise<void> {
    await this.page
      .waitForFunction((wanted) => window.journey?.texts().some((shown) => shown.includes(wanted)), text, { timeout: patience })
      .catch(async () => {
        throw new Error(`"${text}" didn't appear. The screen shows: ${(await this.texts()).join(' | ')}`);
      });
  }

  async missesFrom(text: string): Promise<void> {
    await this.page.waitForFunction((wanted) => !window.journey.texts().some((shown) => shown.includes(wanted)), text, {
      timeout: patience,
    });
  }

  /** Taps on a text, or on a node with this name or path below the canvas, as soon as it has stopped moving. */
  async taps(what: string): Promise<void> {
    const find = () => this.page.evaluate((wanted) => ({ ...window.journey?.find(wanted), frame: window.journey?.frame }), what);
    const end = Date.now() + patience;
    let before = await find();
    for (;;) {
      await this.page.waitForTimeout(150);
      const { x, y, frame } = await find();
      // The position can only be compared after some frames: on a slow page, nothing may have moved yet.
      if (frame < before.frame + 2) continue;
      if (x !== undefined && y !== undefined && x === before.x && y === before.y) return this.page.mouse.click(x, y);
      if (Date.now() > end) throw new Error(`there was no "${what}" to tap on. The screen shows: ${(await this.texts()).join(' | ')}`);
      // On a busy machine, windows that open by themselves may come late and cover the target.
      if (x === undefined && Date.now() > end - patience / 2) await this.closesOffers();
      before = { x, y, frame };
    }
  }

  /** Types into text fields. Each is found by the text that it shows. */
  async types(texts: Record<string, string>): Promise<void> {
    for (const [shown, text] of Object.entries(texts)) {
      await this.taps(shown);
      const input = this.page.locator('input');
      await input.fill(text);
      await input.press('Enter');
    }
  }

  /** Closes the rewards and offers that open by themselves, one after the other. Rewards would also close without it. */
  async closesOffers(): Promise<void> {
    const look = () =>
      this.page.evaluate(() => {
        const { frame, find } = window.journey;
        return { frame, ...(find('closeBtn') ?? find('Claim')) };
      });
    const patience = 20;
    let before = await look();
    for (let quiet = 0; quiet < patience; quiet++) {
      await this.page.waitForTimeout(200);
      const { frame, x, y } = await look();
      if (x === undefined || y === undefined) continue;
      quiet = 0;
      if (frame < before.frame + 2) continue;
      const isAtRest = x === before.x && y === before.y;
      if (isAtRest) await this.page.mouse.click(x, y);
      // A window that closes keeps its button for a while: a second tap would hit what is behind it.
      before = { frame: frame + (isAtRest ? 25 : 0), x, y };
    }
  }

  async opensSettings(): Promise<void> {
    await this.taps('menu');
    await this.taps('settings');
    await this.sees('Background music');
  }

  /** Logs in as a guest from a device that the server doesn't know yet. Returns the account's number. */
  async entersLobby(): Promise<number> {
    await this.taps('agreeTog');
    await this.taps('Guest Login');
    await this.sees('Welcome aboard');
    await this.taps('closeBtn');
    await this.missesFrom('Welcome aboard');
    await this.sees('Quick start');
    const name = (await this.texts()).find((text) => /^Player\d+$/.test(text));
    return Number(name?.slice('Player'.length));
  }

  /** Pretends that the page goes to the background, or comes back. */
  async hidesPage(hidden: boolean): Promise<void> {
    await this.page.evaluate((value) => {
      Object.defineProperty(document, 'hidden', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, hidden);
  }

  leave(): Promise<void> {
    return this.page.context().close();
  }
}
