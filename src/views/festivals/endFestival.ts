import { alertTxt } from '#common/navigation/overlays';
import { closeWin2, closeWin4, getWin2 } from '#common/navigation/windows';
import { Story } from '#common/page/Story';
import type { WinBase } from '#common/windows/WinBase';
import { ActivityData } from '#data/ActivityData';
import { observe } from '#network/message/observe';

/** Closes a window as soon as none of these activities runs any more. */
export function endsWith(window: WinBase, activities: readonly number[]): void {
  const look = () => {
    if (!activities.some((id) => ActivityData.getActivityListById(id))) endFestival(window, look);
  };
  observe(window, 'ActivityList', look);
}

/**
 * Closes the window of a festival that is over, with a word, and what it has opened: packs for it would be good for nothing now.
 * Whoever draws sees first what it brings: then `again` looks anew.
 */
export function endFestival(window: WinBase, again: () => void): void {
  if ([window.node, getWin2()].some((node) => node && Story.playsIn(node))) {
    window.scheduleOnce(again, 1);
    return;
  }
  alertTxt('tip_60');
  closeWin4();
  closeWin2();
  window.close();
}
