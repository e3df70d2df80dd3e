import { rmSync, statSync, utimes, writeFileSync } from 'node:fs';
import { setTimeout as delay } from 'node:timers/promises';

/** If a lock hasn't been touched for so many milliseconds, the process that held it has died. */
const abandonedAfter = 5_000;

/** Waits until no other process, such as a second dev server or a test run, holds the lock on this file, and then runs `work`. */
export async function withLock<T>(file: string, work: () => Promise<T>): Promise<T> {
  while (!take(file)) await delay(50);
  const beat = setInterval(() => utimes(file, new Date(), new Date(), () => {}), abandonedAfter / 10);
  try {
    return await work();
  } finally {
    clearInterval(beat);
    rmSync(file, { force: true });
  }
}

function take(file: string): boolean {
  try {
    writeFileSync(file, '', { flag: 'wx' });
    return true;
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'EEXIST') throw error;
    const held = statSync(file, { throwIfNoEntry: false });
    if (held && Date.now() - held.mtimeMs > abandonedAfter) rmSync(file, { force: true });
    return false;
  }
}
