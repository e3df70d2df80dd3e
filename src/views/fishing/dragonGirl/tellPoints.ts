import { Mgr } from '#common/Mgr';
import { whenGone } from '#common/windows/whenGone';
import type { Room } from '../room/parts';
import type { Win1DragonGirlScorll } from './Win1DragonGirlScorll';

/** A scroll tells the own player's points. The cannon rests until it has gone. */
export function tellPoints({ cannon }: Pick<Room, 'cannon'>, ...points: Parameters<Win1DragonGirlScorll['init']>): void {
  Mgr.showWin1('Win1DragonGirlScorll', (window, scroll) => {
    scroll.init(...points);
    whenGone(window, cannon.pause('points are told'));
  });
}
