import { GameSceneData } from '#data/room/GameSceneData';
import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { Ledger } from '../catches/Ledger';
import { Items } from '../room/Items';
import { OwnCannon } from '../room/OwnCannon';
import type { Room } from '../room/parts';
import { Shooting } from '../shots/Shooting';
import { Turns } from '../wins/Turns';

class Control extends Component {}

/**
 * A room around the part that a test or a picture is about. Cannon, items and shots are its own, in a calm sea without special
 * games; what is given changes those, and is all that the others have. Its windows open on `node`.
 */
export function fakeRoom(given: { readonly [Part in keyof Room]?: object }, node = new Node()): Room {
  const room = { control: node.addComponent(Control), follow() {}, ...given } as object as Room;
  const calm = { type: 0, chkMusic() {}, outBossChangeBg() {}, shakeScreen() {}, shakeScreenAct() {} };
  const own = {
    scenery: calm,
    games: { fire: () => false, tap: () => false },
    bombs: { won: new Map() },
    cannon: new OwnCannon(),
    ledger: new Ledger((chair, score) => GameSceneData.addPlayerScore(chair, score)),
    items: new Items(room),
    shooting: new Shooting(room),
    turns: new Turns(room.control),
  };
  for (const [part, it] of Object.entries(own)) Object.assign(it, given[part as keyof Room]);
  return Object.assign(room, own as object);
}
