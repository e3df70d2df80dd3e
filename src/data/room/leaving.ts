import { GameState, gamestate } from '#GameUtils/gamestate';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { SocketMananger } from '#network/socket/SocketMananger';

/** What the client does once the player has left the room. */
export interface ExitState {
  /** "jump", or the kind of room to enter. */
  key: string;
  value: number;
  params: unknown[];
}

let exitState: ExitState | null = null;
let hasLeft = false;
/** The text that tells in the lobby why the player was put out of the room; none once it has been told. */
let kickReason = '';

/** Leaves the room for something else. The server is asked once; until it has answered, a later call changes what follows. */
export function setSendExitState(key: string | null, value = 1, ...params: unknown[]): void {
  exitState = key === null ? null : { key, value: value || 1, params };
  if (exitState) askToLeave();
}

/** Leaves the room for the lobby. */
export function leaveForLobby(): void {
  // An earlier try to leave for something else may have got no answer.
  if (gamestate.chkCanSendInFishing()) exitState = null;
  askToLeave();
}

function askToLeave(): void {
  if (!gamestate.chkCanSendInFishing()) return;
  gamestate.changeState(GameState.isexiting);
  SocketMananger.send('LogoutResp', {});
}

/** The player sits in a room, or has left it for something else and waits for the server's word. */
export function isInRoom(): boolean {
  return gamestate.chkCanSendInFishing() || (gamestate.getstate() === GameState.isexiting && exitState !== null);
}

export function getSendExitState(): ExitState | null {
  return exitState;
}

/** The player has been in a room: the lobby asks anew for what may have changed. */
export function setIsExitRoom(left: boolean): void {
  hasLeft = left;
  if (left) LNotificationCenter.postNotification(NotifyKey.ON_COMPLETED_VERSTION_UPDATE);
}

export function getExitRoom(): boolean {
  return hasLeft;
}

/** The player is put out of the room. Mostly that is because no shot was fired. */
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
