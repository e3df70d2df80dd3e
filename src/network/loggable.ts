import { AppConfig } from '#cfg/AppConfig';
import { isLogRead } from '#GameUtils/consoleLog';
import type { MessageName } from '#proto/messages';

/** Messages that can be sent and received up to a hundred times a second. */
const shots: readonly MessageName[] = ['GameFire', 'GameCrash'];

/** Whether messages with this name are logged. Shots usually aren't, because logging one takes longer than handling it. */
export function isLogged(name: MessageName): boolean {
  return isLogRead() && (AppConfig.release.DE_BUG || !shots.includes(name));
}

/**
 * Returns a message in a form that may be logged. All texts in it are hidden, because they can be passwords, codes, phone numbers, or the
 * device id that opens a guest's account.
 */
export function loggable(body: unknown): string {
  return isLogRead() ? JSON.stringify(body, (_key, value) => (typeof value === 'string' ? '…' : value)) : '';
}
