import { PlayerRecord } from '#data/PlayerRecord';
import { SpecialGameSceneData } from '#data/room/SpecialGameSceneData';
import type { Node } from '#engine/Node';
import { LS } from '#GameUtils/LS';
import { whenGone } from '../windows/whenGone';
import type { WindowName } from './names';
import { roomController } from './roomController';

const guests = new Set<Node>();

/**
 * Logs the player in to the festivals' room for as long as a window is open. The season and some festivals need the server of a room.
 * Inside a room this does nothing.
 */
export function sitFor(window: Node): void {
  if (roomController()) return;
  guests.add(window);
  SpecialGameSceneData.doLogin();
  whenGone(window, () => {
    guests.delete(window);
    // Another window may still need the login, for example one that this window has opened.
    if (guests.size === 0) SpecialGameSceneData.doLogOut();
  });
}

/** Whether the player hasn't seen the great voyage's departure yet. They see it once. */
export function isFirstVoyage(): boolean {
  return LS.get(departedKey(), 'false') !== 'true';
}

export function rememberDeparture(): void {
  LS.set(departedKey(), 'true');
}

/** The window with which the moon festival opens. Each player sees its greeting once. */
export function moonWindow(): WindowName {
  return LS.get(greetedKey(), 'true') === 'true' ? 'Win1HHYUFirstEnter' : 'Win1HuaHaoYueYuan';
}

export function rememberMoonGreeting(): void {
  LS.set(greetedKey(), 'false');
}

function departedKey(): string {
  return `qhsdoldplayer_${PlayerRecord.UserID()}`;
}

/** The storage key for whether the player has yet to see the greeting. */
function greetedKey(): string {
  return `newhhyyFirst${PlayerRecord.UserID()}`;
}
