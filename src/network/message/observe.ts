import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import type { MessageName, ResponseOf } from '#proto/messages';
import { CommandManager, type LocalName } from './CommandManager';

/**
 * Calls back with every message of that name, answers and pushes alike, with the target as `this`.
 * It ends when the target, a node or component, is destroyed, or with `stopObserving`.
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

/** Ends all of the target's observers of that message. */
export function stopObserving(target: object, name: MessageName | LocalName): void {
  LNotificationCenter.removeObserver(target, CommandManager.findMsg(name).key);
}
