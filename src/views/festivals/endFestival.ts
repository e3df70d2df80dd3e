import type { Pages } from '#common/forms/Pages';
import { alertTxt } from '#common/navigation/overlays';
import type { WinBase } from '#common/windows/WinBase';

/** Closes the window of a festival that is over, with a word. Whoever draws sees first what it brings: then `again` looks anew. */
export function endFestival(window: WinBase & { readonly pages: Pages }, again: () => void): void {
  if (window.pages.isResting) {
    window.scheduleOnce(again, 1);
    return;
  }
  alertTxt('tip_60');
  window.close();
}
