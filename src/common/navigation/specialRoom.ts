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

/** The great voyage begins with a departure, which each player sees once: true the first time. */
export function isFirstVoyage(): boolean {
  const key = `qhsdoldplayer_${PlayerRecord.UserID()}`;
  const isFirst = LS.get(key, 'false') !== 'true';
  LS.set(key, 'true');
  return isFirst;
}

/** The festival of flowers and the full moon begins with a greeting, which each player sees once. */
export function moonWindow(): WindowName {
  return LS.get(greetedKey(), 'true') === 'true' ? 'Win1HHYUFirstEnter' : 'Win1HuaHaoYueYuan';
}

export function rememberMoonGreeting(): void {
  LS.set(greetedKey(), 'false');
}

/** Whether the greeting is still due. */
function greetedKey(): string {
  return `newhhyyFirst${PlayerRecord.UserID()}`;
}
