import { GameState, gamestate } from '#GameUtils/gamestate';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { SocketMananger } from '#network/socket/SocketMananger';

/** What the client does as soon as the player has left the room. */
export interface ExitState {
  /** "jump", or the kind of the room to enter. */
  key: string;
  value: number;
  params: unknown[];
}

let exitState: ExitState | null = null;
let hasLeft = false;
/** The text that tells the player in the lobby why they were removed from the room. It is empty when they have read it. */
let kickReason = '';

/** Leaves the room to do something else. The server is asked only once: a further call before its answer only changes what happens next. */
export function setSendExitState(key: string | null, value = 1, ...params: unknown[]): void {
  exitState = key === null ? null : { key, value: value || 1, params };
  if (exitState) askToLeave();
}

/** Leaves the room for the lobby. */
export function leaveForLobby(): void {
  // Drop the plan of an earlier attempt to leave, which the server may not have answered.
  if (gamestate.chkCanSendInFishing()) exitState = null;
  askToLeave();
}

function askToLeave(): void {
  if (!gamestate.chkCanSendInFishing()) return;
  gamestate.changeState(GameState.isexiting);
  SocketMananger.send('LogoutResp', {});
}

/** Whether the player sits in a room, or is leaving it for something else and waits for the server's answer. */
export function isInRoom(): boolean {
  return gamestate.chkCanSendInFishing() || (gamestate.getstate() === GameState.isexiting && exitState !== null);
}

export function getSendExitState(): ExitState | null {
  return exitState;
}

/** Remembers whether the player was in a room. If so, the lobby requests what may have changed. */
export function setIsExitRoom(left: boolean): void {
  hasLeft = left;
  if (left) LNotificationCenter.postNotification(NotifyKey.ON_COMPLETED_VERSTION_UPDATE);
}

export function getExitRoom(): boolean {
  return hasLeft;
}

/** Remembers why the player is removed from the room. The usual reason is that they haven't fired for a long time. */
export function setBeKickFromFish(reason = 'tip_210'): void {
  kickReason = reason;
}

export function chkIsKickFromFish(forget = false): boolean {
  const isKicked = kickReason !== '';
  if (forget) kickReason = '';
  return isKicked;
}

export function getKickReason(): string {
  return kickReason;
}
