import { GameSceneData } from '#data/room/GameSceneData';
import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { Ledger } from '../catches/Ledger';
import { Items } from '../room/Items';
import { OwnCannon } from '../room/OwnCannon';
import type { Room } from '../room/parts';
import { Turns } from '../room/Turns';
import { Shooting } from '../shots/Shooting';

class Control extends Component {}

/**
 * Creates a room for tests and pictures of single parts. Cannon, items and shots are real, and the sea is calm and has no special games.
 * `given` changes these parts, or adds others. Windows open on `node`.
 */
export function fakeRoom(given: { readonly [Part in keyof Room]?: object }, node = new Node()): Room {
  const room = { control: node.addComponent(Control), follow() {}, ...given } as object as Room;
  const calm = { type: 0, chkMusic() {}, outBossChangeBg() {}, shakeScreen() {}, shakeScreenAct() {} };
  const own = {
    scenery: calm,
    high: { plates: node, signs: node },
    games: { fire: () => false, tap: () => false },
    bombs: { won: new Map() },
    cannon: new OwnCannon(),
    ledger: new Ledger((chair, score) => GameSceneData.addPlayerScore(chair, score)),
    items: new Items(room),
    shooting: new Shooting(room),
    turns: new Turns(room),
  };
  for (const [part, it] of Object.entries(own)) Object.assign(it, given[part as keyof Room]);
  return Object.assign(room, own as object);
}
