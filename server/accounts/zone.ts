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
    replaceFile(file, Intl.DateTimeFormat().resolvedOptions().timeZone);
  }
}
