import { mkdirSync, readFileSync, rmSync, statSync, utimesSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';

/**
 * A lock that hasn't been renewed for so many milliseconds is ignored, even if a process with its number exists: that may be another
 * program. So is one from the future: small computers often start with an earlier time than they had when the power failed.
 */
const ABANDONED_AFTER = 60_000;
/** Within so many milliseconds, a running server has renewed its lock. */
const RENEWED_WITHIN = 2500;

export class FolderInUse extends Error {}

/** Keeps a second server from using the same folder of accounts, because each would overwrite what the other has saved. */
export class FolderLock {
  /** The locks that this process holds. */
  private static readonly held = new Set<string>();
  private readonly file: string;

  constructor(private readonly folder: string) {
    this.file = join(resolve(folder), 'lock');
    mkdirSync(folder, { recursive: true });
    for (;;) {
      try {
        writeFileSync(this.file, String(process.pid), { flag: 'wx' });
        FolderLock.held.add(this.file);
        return;
      } catch (fault) {
        if ((fault as NodeJS.ErrnoException).code !== 'EEXIST') throw fault;
        const owner = this.owner();
        if (owner) this.refuse(owner);
        rmSync(this.file, { force: true });
      }
    }
  }

  /** To be called before accounts change. If several servers find the lock of a dead one at the same moment, the last of them gets it. */
  confirm(): void {
    const owner = Number(readFileSync(this.file, 'utf8'));
    if (owner !== process.pid) this.refuse(owner);
  }

  renew(): void {
    try {
      utimesSync(this.file, new Date(), new Date());
    } catch {
      // Somebody has removed the lock by hand, and must have wanted that.
    }
  }

  release(): void {
    FolderLock.held.delete(this.file);
    rmSync(this.file, { force: true });
  }

  private refuse(owner: number): never {
    throw new FolderInUse(`The accounts in ${resolve(this.folder)} are in use by another running server, process ${owner}.`);
  }

  /** The number of the process that holds the lock, if it is still running. */
  private owner(): number | undefined {
    try {
      const owner = Number(readFileSync(this.file, 'utf8'));
      if (!(owner > 0) || this.age() > ABANDONED_AFTER) return undefined;
      // In a container each start may get the same process number as the last one.
      const isSeen = owner === process.pid ? FolderLock.held.has(this.file) : exists(owner);
      return isSeen || this.isRenewed() ? owner : undefined;
    } catch {
      // The other server has just ended, and has removed its lock.
      return undefined;
    }
  }

  /** How many milliseconds lie between now and the lock's last renewal. */
  private age(): number {
    return Math.abs(Date.now() - statSync(this.file).mtimeMs);
  }

  /**
   * Whether a server still renews the lock that can't be seen from here, because it runs in another container. Waits for that if the lock is
   * new.
   */
  private isRenewed(): boolean {
    if (this.age() > RENEWED_WITHIN) return false;
    const { mtimeMs } = statSync(this.file);
    Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, RENEWED_WITHIN);
    return statSync(this.file).mtimeMs !== mtimeMs;
  }
}

function exists(id: number): boolean {
  try {
    process.kill(id, 0);
    return true;
  } catch (fault) {
    // The process belongs to another user.
    return (fault as NodeJS.ErrnoException).code === 'EPERM';
  }
}
