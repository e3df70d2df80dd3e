import type { Browser, Page } from 'playwright-core';
import { inject } from 'vitest';
import { direct as call } from '../server/testing/call';
import { launchBrowser } from '../tools/browser';
import { Visitor } from '../tools/visitor';

let browser: Promise<Browser> | null = null;

/** Gives the local server's director an order and returns the answer. */
export async function direct(command: string, order: object): Promise<unknown> {
  const { status, reply } = await call(Number(new URL(inject('address')).port), command, order);
  if (status !== 200) throw new Error(`the director refused "${command}": ${reply}`);
  return reply ? JSON.parse(reply) : undefined;
}

/** A player with a browser of their own. */
export class Player extends Visitor {
  /** The errors that the page has thrown or logged. */
  readonly errors: string[] = [];

  private constructor(page: Page) {
    super(page);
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

  /** Types into text fields. Each is found by the text that it shows. */
  async types(texts: Record<string, string>): Promise<void> {
    for (const [shown, text] of Object.entries(texts)) {
      await this.taps(shown);
      const input = this.page.locator('input');
      await input.fill(text);
      await input.press('Enter');
    }
  }

  async opensSettings(): Promise<void> {
    await this.taps('menu');
    await this.taps('settings');
    await this.sees('Background music');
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
