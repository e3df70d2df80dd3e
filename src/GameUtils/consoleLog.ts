import { AppConfig } from '../cfg/AppConfig';

/** One line for whoever looks for a fault. Players see it only when they open the console's lowest level. */
export function consoleLog(...args: unknown[]): void {
  const write = AppConfig.release.DE_BUG ? console.log : console.debug;
  try {
    write(args.map((arg) => (typeof arg === 'object' ? JSON.stringify(arg) : arg)).join('---'));
  } catch {
    // Something that refers to itself can't be written out.
    console.error(args.join('---'));
  }
}

export function consoleError(...args: unknown[]): void {
  if (AppConfig.release.DE_BUG) console.error(...args);
}
