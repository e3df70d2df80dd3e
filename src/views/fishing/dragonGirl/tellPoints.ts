import { Mgr } from '#common/Mgr';
import { whenGone } from '#common/windows/whenGone';
import type { Room } from '../room/parts';
import type { Win1DragonGirlScorll } from './Win1DragonGirlScorll';

/** Shows the player's points on a scroll. The cannon is paused until the scroll closes. */
export function tellPoints({ cannon }: Pick<Room, 'cannon'>, ...points: Parameters<Win1DragonGirlScorll['init']>): void {
  Mgr.showWin1('Win1DragonGirlScorll', (window, scroll) => {
    scroll.init(...points);
    whenGone(window, cannon.pause('points are told'));
  });
}
