import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { replaceFile } from '../replaceFile';

/**
 * Keeps the server in the time zone in which the folder of accounts was created. Accounts remember days, seasons and events by the
 * midnights at which they began. In another time zone all of these would seem to be different ones, and players would lose what they have
 * paid for.
 */
export function keepZone(folder: string): void {
  const file = join(folder, 'zone');
  try {
    process.env.TZ = readFileSync(file, 'utf8');
  } catch {
    process.env.TZ = ownZone();
    replaceFile(file, process.env.TZ);
  }
}

/**
 * Returns the name of a zone with the machine's local time. Containers often know only their time: the name of their zone is then missing
 * or wrong.
 */
function ownZone(): string {
  const clocks = () => Array.from({ length: 80 }, (_, i) => new Date(2000, 6 * i).getTimezoneOffset()).join();
  const own = clocks();
  const names = [Intl.DateTimeFormat().resolvedOptions().timeZone, ...Intl.supportedValuesOf('timeZone')];
  const isOwn = (name: string) => {
    process.env.TZ = name;
    return clocks() === own;
  };
  return names.find(isOwn) ?? 'UTC';
}
