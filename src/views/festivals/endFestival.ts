import { alertTxt } from '#common/navigation/overlays';
import { Story } from '#common/page/Story';
import type { WinBase } from '#common/windows/WinBase';

/** Closes the window of a festival that is over, with a word. Whoever draws sees first what it brings: then `again` looks anew. */
export function endFestival(window: WinBase, again: () => void): void {
  if (Story.playsIn(window.node)) {
    window.scheduleOnce(again, 1);
    return;
  }
  alertTxt('tip_60');
  window.close();
}
