import { AppConfig } from '#cfg/AppConfig';
import { isLogRead } from '#GameUtils/consoleLog';
import type { MessageName } from '#proto/messages';

/** Up to a hundred of these travel in a second of play. */
const shots: readonly MessageName[] = ['GameFire', 'GameCrash'];

/** Whether the log has a line for each message of that name. Writing one takes longer than dealing with a shot. */
export function isLogged(name: MessageName): boolean {
  return isLogRead() && (AppConfig.release.DE_BUG || !shots.includes(name));
}

/**
 * A message as the log may show it. Its texts stay out: they are what players type and own, such as passwords, codes,
 * phone numbers and the device id that opens a visitor's account.
 */
export function loggable(body: unknown): string {
  return isLogRead() ? JSON.stringify(body, (_key, value) => (typeof value === 'string' ? '…' : value)) : '';
}
