import { AppConfig } from '#cfg/AppConfig';
import { host } from '#engine/host/Host';

let isAskedFor: boolean | null = null;

/**
 * Whether log messages are written to the console. Turning a message into text takes longer than handling it, so this only happens in debug
 * releases, and if the page's address has "log" in its query.
 */
export function isLogRead(): boolean {
  isAskedFor ??= host.address?.searchParams.has('log') ?? false;
  return AppConfig.release.DE_BUG || isAskedFor;
}

/** Writes one line to the console, if the log is switched on. */
export function consoleLog(...args: unknown[]): void {
  if (!isLogRead()) return;
  try {
    console.log(args.map((arg) => (typeof arg === 'object' ? JSON.stringify(arg) : arg)).join('---'));
  } catch {
    // Objects that refer to themselves can't be converted to JSON.
    console.error(args.join('---'));
  }
}

export function consoleError(...args: unknown[]): void {
  if (AppConfig.release.DE_BUG) console.error(...args);
}
