import { Mgr } from '#common/Mgr';
import { whenGone } from '#common/windows/whenGone';
import type { Room } from '../room/parts';
import type { Win1DragonGirlScorll } from './Win1DragonGirlScorll';

/** Shows the player's points on a scroll. Until it closes, the cannon is paused, and the player's other wins wait. */
export function tellPoints({ cannon, turns }: Pick<Room, 'cannon' | 'turns'>, ...points: Parameters<Win1DragonGirlScorll['init']>): void {
  Mgr.showWin1('Win1DragonGirlScorll', (window, scroll) => {
    scroll.init(...points);
    whenGone(window, cannon.pause('points are told'));
    turns.holdWinsFor(window);
  });
}
