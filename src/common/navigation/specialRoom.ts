import { PlayerRecord } from '#data/PlayerRecord';
import { SpecialGameSceneData } from '#data/room/SpecialGameSceneData';
import type { Node } from '#engine/Node';
import { LS } from '#GameUtils/LS';
import { whenGone } from '../windows/whenGone';
import type { WindowName } from './names';
import { roomController } from './roomController';

const guests = new Set<Node>();

/** Some festivals and the season are played against a room's server. Outside of rooms the player sits on it while such a window is there. */
export function sitFor(window: Node): void {
  if (roomController()) return;
  guests.add(window);
  SpecialGameSceneData.doLogin();
  whenGone(window, () => {
    guests.delete(window);
    // One window may have led to the next.
    if (guests.size === 0) SpecialGameSceneData.doLogOut();
  });
}

/** The great voyage begins with a departure, which each player sees once. */
export function isFirstVoyage(): boolean {
  return LS.get(departedKey(), 'false') !== 'true';
}

export function rememberDeparture(): void {
  LS.set(departedKey(), 'true');
}

/** The festival of flowers and the full moon begins with a greeting, which each player sees once. */
export function moonWindow(): WindowName {
  return LS.get(greetedKey(), 'true') === 'true' ? 'Win1HHYUFirstEnter' : 'Win1HuaHaoYueYuan';
}

export function rememberMoonGreeting(): void {
  LS.set(greetedKey(), 'false');
}

function departedKey(): string {
  return `qhsdoldplayer_${PlayerRecord.UserID()}`;
}

/** Whether the greeting is still due. */
function greetedKey(): string {
  return `newhhyyFirst${PlayerRecord.UserID()}`;
}
