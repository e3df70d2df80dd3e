import { AppConfig } from '#cfg/AppConfig';
import { host } from '#engine/host/Host';

let isAskedFor: boolean | null = null;

/** Writing a message out takes longer than dealing with it: the log is there for a debug release, and for pages whose address has "log" in its query. */
export function isLogRead(): boolean {
  isAskedFor ??= host.address?.searchParams.has('log') ?? false;
  return AppConfig.release.DE_BUG || isAskedFor;
}

/** One line for whoever looks for a fault. */
export function consoleLog(...args: unknown[]): void {
  if (!isLogRead()) return;
  try {
    console.log(args.map((arg) => (typeof arg === 'object' ? JSON.stringify(arg) : arg)).join('---'));
  } catch {
    // Something that refers to itself can't be written out.
    console.error(args.join('---'));
  }
}

export function consoleError(...args: unknown[]): void {
  if (AppConfig.release.DE_BUG) console.error(...args);
}
