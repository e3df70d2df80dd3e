import { Countdown } from '#common/counters/Countdown';
import { Mgr } from '#common/Mgr';
import { loadPrefab } from '#common/res/loading';
import { alertParams } from '#common/windows/alertParams';
import { whenGone } from '#common/windows/whenGone';
import { GameSceneData } from '#data/room/GameSceneData';
import type { Node } from '#engine/Node';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { gamestate } from '#GameUtils/gamestate';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { Win3Alert } from '../../dialogs/Win3Alert';

/** Seconds without a shot until the player is warned, and from then until the seat is wanted for others. */
const patience = 240;
const notice = 60;

/** Warns a player who has stopped firing, and in the end leads them out of the room. */
export class IdleWatch {
  private isWarned = false;
  private hasSend = false;
  private seconds = 0;
  /** Seconds without a shot that had passed when the last warning was closed. They no longer count. */
  private forgiven = 0;

  /** `seconds` since the last shot. */
  update(seconds: number): void {
    this.seconds = seconds;
    if (seconds < this.forgiven) this.forgiven = 0;
    const idle = seconds - this.forgiven;
    if (idle >= patience + notice) this.leave();
    else if (idle >= patience && !this.isWarned) this.warn();
  }

  private leave(): void {
    if (this.hasSend || !gamestate.chkCanSendInFishing()) return;
    this.hasSend = true;
    GameSceneData.setBeKickFromFish();
    LNotificationCenter.postNotification(NotifyKey.ON_SERVER_KILL_PLAYER);
  }

  private warn(): void {
    this.isWarned = true;
    Mgr.showWin4('Win3Alert', (window) => {
      window.getComponent(Win3Alert)?.setParams(alertParams({ txt: 'tip_44', desc1: 'game_1357' }));
      countDown(window, () => this.leave());
      // However the window was closed, somebody is there.
      whenGone(window, () => {
        this.isWarned = false;
        this.forgiven = this.seconds;
      });
    });
  }
}

/** Counts by the server's clock, for the game's own seconds take longer on a slow phone. */
function countDown(window: Node, ended: () => void): void {
  loadPrefab('Prefabs/gameEffect/idleCountdown', (prefab) => {
    const node = prefab.instantiate();
    const countdown = node.getComponentInChildren(Countdown);
    if (!countdown || !window.isValid) return;
    countdown.write = (left) => `${left}s`;
    window.addChild(node);
    countdown.count(GlobalTimer.getServerTimeM() + notice, ended);
  });
}
