declare global {
  interface Window {
    startFailed(): void;
  }
}

/** The logo that the page itself shows until the first scene stands. */
export const startScreen = {
  leave(): void {
    const screen = document.getElementById('start');
    screen?.classList.add('gone');
    screen?.addEventListener('transitionend', () => screen.remove());
  },

  /** Offers to load the page anew. */
  fail(): void {
    window.startFailed();
  },
};
