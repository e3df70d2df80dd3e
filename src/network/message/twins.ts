import { GameState, gamestate } from '#GameUtils/gamestate';
import type { Draft, Exact, RequestOf, ResponseOf } from '#proto/messages';
import { roomTwins } from '#proto/twins';
import { SocketMananger } from '../socket/SocketMananger';
import { observe } from './observe';

export type TwinName = keyof typeof roomTwins;

/** Sends a message of the lobby. If the player is in a room, sends the room's version of the message. */
export function sendTwin<Name extends TwinName, Body extends Draft<RequestOf<Name>>>(name: Name, body?: Exact<Body, Name>): void {
  const isInRoom = gamestate.getstate() === GameState.fishing;
  SocketMananger.send(isInRoom ? roomTwins[name] : name, body as never);
}

/**
 * Observes a message of the lobby and the room's version of it. Both are needed, because an answer may come after the player has changed
 * the place.
 */
export function observeTwins<Target extends object, Name extends TwinName>(
  target: Target,
  name: Name,
  call: (this: Target, reply: ResponseOf<Name>) => void,
): void {
  observe(target, name, call);
  observe(target, roomTwins[name], call as never);
}
