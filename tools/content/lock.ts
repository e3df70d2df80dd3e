import { rmSync, statSync, utimes, writeFileSync } from 'node:fs';
import { setTimeout as delay } from 'node:timers/promises';

/** A lock that its holder has not touched for so long was left behind by a process that died. */
const abandonedAfter = 5_000;

/** Runs `work` while no other process (a second dev server, a test run) does the same with this file. */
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
