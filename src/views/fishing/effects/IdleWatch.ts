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

/** Seconds without a shot until the player is warned, and seconds from then until the player must leave. */
const patience = 240;
const notice = 60;

/** Warns a player who has stopped firing. If the player doesn't react, the room is left. */
export class IdleWatch {
  private isWarned = false;
  private hasSend = false;
  private seconds = 0;
  /** The seconds without a shot at the time when the last warning was closed. They don't count any more. */
  private forgiven = 0;

  /** Must be called regularly with the number of seconds since the last shot. */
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
      // The player is there, because somebody has closed the window.
      whenGone(window, () => {
        this.isWarned = false;
        this.forgiven = this.seconds;
      });
    });
  }
}

/** Shows a countdown in the window. It uses the server's clock, because the game's own time runs slower on slow phones. */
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
