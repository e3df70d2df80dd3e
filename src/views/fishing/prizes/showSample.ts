/*
 * Builds a catch and the few parts of a room that a prize show gets, so that the show can run
 * without a real room. `showSample` starts the `PrizeShow` on a prefab's root with them, and does
 * nothing if the root has none.
 */
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import type { ComponentClass } from '#engine/Component';
import type { Node } from '#engine/Node';
import type { Room } from '../room/parts';
import type { Win } from '../wins/Shows';
import { PrizeShow } from './PrizeShow';

/** Sample data for `npm run shots`: the player at the lower left has caught a prize fish in the middle of the sea. */
export function sampleWin(win: Partial<Win>): [Win, Pick<Room, 'cannon' | 'fish' | 'ledger' | 'scenery'>] {
  // The same user id here and at chair 0 makes that seat the player's own.
  PlayerRecord.replace({ PropInfo: [], CrabProp: [], UserID: 1 });
  GameSceneData.onPlayerSitDown({ Info: [{ ChairID: 0, UserID: 1 }] });
  // Paying does nothing, and `owe` below returns this same claim, so no score changes.
  const claim = { chair: 0, score: 0, pay() {} };
  const whole = {
    claim,
    chair: 0,
    score: 0,
    runeScore: 0,
    times: 1,
    fishId: 1,
    kind: 0,
    name: '',
    quietUntil: 0,
    params: [],
    at: { x: 0, y: 0 },
  };
  // These parts have just the methods listed here, hence the cast below. A show that calls another
  // one fails.
  const room = {
    scenery: { shakeScreen() {}, chkMusic() {} },
    cannon: { doAutoShoot() {}, pause: () => () => {} },
    ledger: { owe: () => claim },
    fish: { getAllFishes: () => [], getBossFishesCount: () => ({ cnt: 0, fish: null }) },
  };
  // Fields that the caller gives replace the defaults.
  return [{ ...whole, ...win }, room as unknown as Pick<Room, 'cannon' | 'fish' | 'ledger' | 'scenery'>];
}

export const showSample = (root: Node, win: Partial<Win>) =>
  root.getComponent(PrizeShow as ComponentClass<PrizeShow>)?.init(...sampleWin(win));
