import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { replaceFile } from '../replaceFile';

/**
 * Accounts know days, seasons and events by the midnights at which they begin: they stay in the time zone in which their folder was
 * begun. Elsewhere all of them would seem to be others, and whoever has paid for one would have lost it.
 */
export function keepZone(folder: string): void {
  const file = join(folder, 'zone');
  try {
    process.env.TZ = readFileSync(file, 'utf8');
  } catch {
    replaceFile(file, Intl.DateTimeFormat().resolvedOptions().timeZone);
  }
}
