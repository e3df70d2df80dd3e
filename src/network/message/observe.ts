import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import type { MessageName, ResponseOf } from '#proto/messages';
import { CommandManager, type LocalName } from './CommandManager';

/**
 * Calls `call` for every message with this name, whether it is an answer or was sent by the server on its own. In the callback, `this` is
 * the target. It ends when the target (a node or component) is destroyed, or with `stopObserving`.
 */
export function observe<Target extends object, Name extends MessageName>(
  target: Target,
  name: Name,
  call: (this: Target, reply: ResponseOf<Name>) => void,
): void;
export function observe<Target extends object>(target: Target, name: LocalName, call: (this: Target) => void): void;
export function observe(target: object, name: MessageName | LocalName, call: (reply: never) => void): void {
  LNotificationCenter.addObserver(target, CommandManager.findMsg(name).key, call);
}

/** Removes all of the target's observers for this message. */
export function stopObserving(target: object, name: MessageName | LocalName): void {
  LNotificationCenter.removeObserver(target, CommandManager.findMsg(name).key);
}
