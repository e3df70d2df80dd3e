import { alertTxt } from '#common/navigation/overlays';
import { closeWin2, closeWin4, getWin2 } from '#common/navigation/windows';
import { Story } from '#common/page/Story';
import type { WinBase } from '#common/windows/WinBase';
import { ActivityData } from '#data/ActivityData';
import { observe } from '#network/message/observe';

/** Closes a window as soon as none of these activities is running. */
export function endsWith(window: WinBase, activities: readonly number[]): void {
  const look = () => {
    if (!activities.some((id) => ActivityData.getActivityListById(id))) endFestival(window, look);
  };
  observe(window, 'ActivityList', look);
}

/**
 * Closes the window of a festival that is over, with a message, and the windows that it has opened, whose packs would be useless now.
 * If a draw is under way, the player sees its result first: then `again` is called a second later to check again.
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
