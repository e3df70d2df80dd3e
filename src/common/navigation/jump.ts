import { GameSceneData } from '#data/room/GameSceneData';
import { UserConfigData } from '#data/UserConfigData';
import { consoleLog } from '#GameUtils/consoleLog';
import { targets } from './jumpTargets';
import { showMain } from './places';
import { roomController } from './roomController';
import { enterRoom } from './rooms';
import { closeWin1, closeWin2, type ShowWindow, showWin1 } from './windows';

/** The place that a table's row leads to. */
export interface JumpTarget {
  /** The kind of place. 0 and -1 close the windows; for the others see `targets`. */
  GoType: number;
  GoTarget: number;
}

const lobby = 3;

/** An action that the lobby calls once when it opens. */
export const lobbyAction = { pending: null as (() => void) | null };

/**
 * Goes to the place that a row leads to. If it is a window of the lobby, the player leaves the room first. `show` opens the window if this
 * jump is a pop-up.
 */
export function gameJump(target: JumpTarget, show: ShowWindow = showWin1): void {
  consoleLog('==========gameJump== info:', target);
  const { GoType } = target;
  if (GoType === 0 || GoType === -1) {
    closeWin1();
    closeWin2();
  } else if (GoType === lobby && roomController()) {
    leaveRoomFor(target);
  } else {
    go(target, show);
  }
}

/** Does the same for a pair [type, target]. A shorter list leads nowhere. */
export function jump(pair: readonly number[] | null | undefined): void {
  const [GoType, GoTarget] = pair ?? [];
  if (GoType !== undefined && GoTarget !== undefined) gameJump({ GoType, GoTarget });
}

/** Whether a row may be offered. If there is no app to download, some rows lead nowhere. */
export function checkGameJumpState({ GoType, GoTarget }: JumpTarget): boolean {
  if (UserConfigData.findCfg('ClewDownUrl')) return true;
  if (GoType === 1) return GoTarget >= 10001 && GoTarget <= 10011 && !needsDownload.includes(GoTarget);
  return GoType === 2 ? GoTarget <= 20007 : GoType !== lobby || !needsDownload.includes(GoTarget);
}

const needsDownload = [10005, 10006, 10007, 30012, 30013, 30014, 30016, 30017];

function leaveRoomFor(target: JumpTarget): void {
  if (GameSceneData.isInRoom()) {
    // The room's menu calls `gameJump` again when the server has let the player leave.
    GameSceneData.setSendExitState('jump', 1, target);
    return;
  }
  lobbyAction.pending = () => go(target);
  showMain();
}

function go({ GoType, GoTarget }: JumpTarget, show: ShowWindow = showWin1): void {
  const target = targets[GoType]?.[GoTarget];
  if (typeof target === 'function') target(show);
  else if (typeof target === 'string') show(target);
  else if (target) enterRoom(...target);
}
