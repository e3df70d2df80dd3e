declare global {
  interface Window {
    startFailed(): void;
  }
}

/** Milliseconds for which what was postponed is waited for. */
const patience = 2000;

const element = () => globalThis.document?.getElementById('start') ?? null;
const postponed: (() => Promise<void>)[] = [];
const later: (() => void)[] = [];

/** The page's own picture, which lies over the game until there is something to see. */
export const startScreen = {
  /** Until then nothing needs to be drawn, and no frame can come too late. */
  isUp: element() !== null,
  /** Nothing of the game has been seen, and no touch reaches it. */
  covers: element() !== null,

  /** Has something loaded only if the screen leaves while it can be seen. */
  postpone(load: () => Promise<void>): void {
    postponed.push(load);
  },

  /** Does what the first picture of the game needn't wait for. */
  after(work: () => void): void {
    if (startScreen.covers) later.push(work);
    else work();
  },

  /** It fades as soon as the game has been drawn. */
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

  /** Offers to load the page anew. */
  fail(): void {
    window.startFailed();
  },
};
