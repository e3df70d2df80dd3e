declare global {
  interface Window {
    startFailed(): void;
  }
}

/** The longest time, in milliseconds, that the start screen waits for postponed loads. */
const patience = 2000;

const element = () => globalThis.document?.getElementById('start') ?? null;
const postponed: (() => Promise<void>)[] = [];
const later: (() => void)[] = [];

/** The page's own picture. It covers the game until the game has something to show. */
export const startScreen = {
  /** Whether the start screen is shown. As long as it is, the game needn't be drawn, and late frames do no harm. */
  isUp: element() !== null,
  /** Whether the game is still covered: nobody has seen anything of it, and no touch reaches it. */
  covers: element() !== null,

  /** Whether the browser can show the game's pictures. Those of the first screens have the same format as the logo on the start screen. */
  async showsPictures(): Promise<boolean> {
    const logo = element()?.querySelector('img');
    if (logo && !logo.complete) await new Promise((goOn) => Object.assign(logo, { onload: goOn, onerror: goOn }));
    return logo?.naturalWidth !== 0;
  },

  /** Loads something when the start screen leaves. If that never happens, it isn't loaded. */
  postpone(load: () => Promise<void>): void {
    postponed.push(load);
  },

  /** Runs `work` after the game has become visible, because its first picture doesn't need it. */
  after(work: () => void): void {
    if (startScreen.covers) later.push(work);
    else work();
  },

  /** Waits for the postponed loads, and fades the start screen out as soon as the game has been drawn. */
  async leave(): Promise<void> {
    if (!startScreen.isUp) return;
    startScreen.isUp = false;
    const screen = element();
    const loads = Promise.allSettled(postponed.splice(0).map((load) => load()));
    await Promise.race([loads, new Promise((goOn) => setTimeout(goOn, patience))]);
    if (!screen) return;
    screen.addEventListener('transitionend', () => screen.remove());
    requestAnimationFrame(() =>
      requestAnimationFrame(() => {
        screen.classList.add('gone');
        startScreen.covers = false;
        for (const work of later.splice(0)) work();
      }),
    );
  },

  /** Tells the player that the start has failed, and offers to load the page again. */
  fail(): void {
    window.startFailed();
  },
};
