import type { CDPSession, Mouse, Page } from 'playwright-core';

/** Milliseconds to wait before something counts as missing. Far more than it should take, because the machine may be busy. */
const patience = 60_000;

/** What a player needs for a room: enough coins to enter it, but not so many that it sends them to a higher one. */
export const profileFor = (room: string) => ({
  Cannon: 310_000,
  VipLevel: 1,
  Score: [0, 400_000, 5e6, 5e7, 1e9][Number(room.split(' ')[1])],
});

/** The methods of playwright-core's pages that visitors need. Other browsers' pages can have them, too. */
export interface VisitedPage extends Pick<Page, 'evaluate' | 'viewportSize' | 'waitForTimeout'> {
  mouse: Pick<Mouse, 'click' | 'down' | 'move' | 'up'>;
  waitForFunction(
    test: (argument: [string, boolean]) => boolean,
    argument: [string, boolean],
    options: { timeout: number },
  ): Promise<unknown>;
}

/** Plays the game in a page that was opened with `?journey`: reads the texts on the screen and taps on them. */
export class Visitor<Visited extends VisitedPage = Page> {
  constructor(
    readonly page: Visited,
    /** If given, the visitor plays with a finger through it, otherwise with the mouse. */
    private readonly devtools: CDPSession | null = null,
  ) {}

  /** All texts on the screen that aren't hidden. */
  texts(): Promise<string[]> {
    return this.page.evaluate(() => window.journey?.texts() ?? []);
  }

  /** Waits until a text is on the screen. It may be part of a longer one. */
  sees(text: string): Promise<void> {
    return this.waitsForText(text, true);
  }

  /** Waits until a text has gone from the screen. */
  seesNoMore(text: string): Promise<void> {
    return this.waitsForText(text, false);
  }

  /** Taps on a text, or on a node with this name or path below the canvas, as soon as it has stopped moving. */
  async taps(what: string): Promise<void> {
    const late = Date.now() + patience / 2;
    let before: { x?: number; y?: number; frame: number } | undefined;
    await this.waits(`there was no "${what}" to tap on`, async () => {
      const now = await this.page.evaluate((name) => ({ ...window.journey?.find(name), frame: window.journey?.frame ?? 0 }), what);
      // The position can only be compared after some frames: on a slow page, nothing may have moved yet.
      if (before && now.frame < before.frame + 2) return false;
      const { x, y } = now;
      const isStill = x !== undefined && y !== undefined && x === before?.x && y === before.y;
      before = now;
      if (isStill) await this.page.mouse.click(x, y);
      // On a busy machine, windows that open by themselves may come late and cover the target.
      else if (x === undefined && Date.now() > late) await this.closesOffers();
      return isStill;
    });
  }

  /** Closes the rewards and offers that open by themselves, one after the other. Rewards would also close without it. */
  async closesOffers(): Promise<void> {
    const look = () =>
      this.page.evaluate(() => {
        const { frame, find } = window.journey;
        // A button at the side of a room may also say “Claim”.
        return { frame, ...(find('closeBtn') ?? (find('Win3AlertDrop') && find('Claim'))) };
      });
    let before = await look();
    let counted = before.frame;
    for (let quiet = 0; quiet < 20; ) {
      await this.page.waitForTimeout(200);
      const { frame, x, y } = await look();
      if (x === undefined || y === undefined) {
        // On a slow page, the next offer takes longer to open, so a look only counts if the game has gone on since the last one.
        if (frame >= counted + 6) {
          counted = frame;
          quiet++;
        }
        continue;
      }
      quiet = 0;
      if (frame < before.frame + 2) continue;
      const isAtRest = x === before.x && y === before.y;
      if (isAtRest) await this.page.mouse.click(x, y);
      // A window that closes keeps its button for a while: a second tap would hit what is behind it.
      before = { frame: frame + (isAtRest ? 25 : 0), x, y };
    }
  }

  /** Logs in as a guest from a device that the server doesn't know yet. Returns the account's number. */
  async logsIn(): Promise<number> {
    await this.taps('agreeTog');
    await this.taps('Guest Login');
    await this.sees('Quick start');
    const name = (await this.texts()).find((text) => /^Player\d+$/.test(text));
    return Number(name?.slice('Player'.length));
  }

  /** Logs in as a new guest and closes the window that welcomes them. Returns the account's number. */
  async entersLobby(): Promise<number> {
    const who = await this.logsIn();
    await this.sees('Welcome aboard');
    await this.taps('closeBtn');
    await this.seesNoMore('Welcome aboard');
    return who;
  }

  /** Enters a room such as "by 3". Returns false if it doesn't let the player in. */
  entersRoom(room: string): Promise<boolean> {
    const [kind = '', level] = room.split(' ');
    return this.page.evaluate(([game, at]) => window.journey.enterRoom(game, at), [kind, Number(level)] as const);
  }

  /** Fires at different places, with pauses. `between` is called after each of them with the milliseconds that are left. */
  async plays(seconds: number, random: () => number, between?: (left: number) => Promise<unknown>): Promise<void> {
    const { width, height } = this.page.viewportSize() ?? { width: 0, height: 0 };
    const end = Date.now() + seconds * 1000;
    while (Date.now() < end) {
      // Not on the buttons at the sides: their windows may lead out of the room.
      await this.press(width * (0.3 + 0.5 * random()), height * (0.25 + 0.4 * random()));
      await this.page.waitForTimeout(300 + 4000 * random());
      await this.lift();
      await this.page.waitForTimeout(800 * random());
      await between?.(end - Date.now());
    }
  }

  /** Waits until `test` is true, and fails with `problem` if that takes too long. */
  async waits(problem: string, test: () => Promise<unknown>): Promise<void> {
    const end = Date.now() + patience;
    while (!(await test())) {
      if (Date.now() > end) await this.fail(problem);
      await this.page.waitForTimeout(150);
    }
  }

  private async waitsForText(text: string, isShown: boolean): Promise<void> {
    const isSo = ([wanted, should]: [string, boolean]) =>
      (window.journey?.texts() ?? []).some((shown) => shown.includes(wanted)) === should;
    await this.page
      .waitForFunction(isSo, [text, isShown] as [string, boolean], { timeout: patience })
      .catch(() => this.fail(`"${text}" didn't ${isShown ? 'appear' : 'go away'}`));
  }

  private async fail(problem: string): Promise<never> {
    throw new Error(`${problem}. The screen shows: ${(await this.texts()).join(' | ')}`);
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
}
