import type { Node } from '#engine/Node';
import { WinBase } from '../../../common/WinBase';
import { AutoDefine } from '../../../data/room/AutoDefine';
import { SocketMananger } from '../../../network/socket/SocketMananger';
import type { Win } from '../effects/Shows';
import type { Room } from '../room/parts';

/** Seconds after which a game has gone wrong: an answer is missing. */
const longest = 85;

/** A game that a caught fish brings its catcher. The own cannon rests while it is open. It closes itself, and tells the others. */
export abstract class PrizeWindow extends WinBase {
  protected win!: Win;
  private goOn: (() => void) | null = null;

  /** Before any hook. */
  init(win: Win, { control }: Pick<Room, 'control'>): void {
    this.win = win;
    control.doAutoShoot(false);
    this.scheduleOnce(this.close, longest);
    this.goOn = control.pauseFire('the game of a caught fish');
  }

  override onDestroy(): void {
    this.goOn?.();
    SocketMananger.send('RedundantResp', { Type: AutoDefine.flipFish, SubType: this.win.score });
  }

  /** What comes next flies from there. */
  protected endsAt({ parent, x, y }: Node): void {
    this.win.at = parent?.convertToWorldSpace({ x, y }) ?? this.win.at;
  }
}
