import { mkdirSync, readFileSync, rmSync, statSync, utimesSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';

/** A lock not renewed for so many milliseconds is left over, though a process may have its number again. */
const ABANDONED_AFTER = 60_000;

export class FolderInUse extends Error {}

/** Keeps a second server off the folder of accounts: each would overwrite what the other has saved. */
export class FolderLock {
  /** Those that this process holds. */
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

  /** To be asked before accounts change: of several servers that found a dead one's lock at the same moment, the last has it. */
  confirm(): void {
    const owner = Number(readFileSync(this.file, 'utf8'));
    if (owner !== process.pid) this.refuse(owner);
  }

  renew(): void {
    try {
      utimesSync(this.file, new Date(), new Date());
    } catch {
      // Whoever has removed the lock by hand wants it gone.
    }
  }

  release(): void {
    FolderLock.held.delete(this.file);
    rmSync(this.file, { force: true });
  }

  private refuse(owner: number): never {
    throw new FolderInUse(`The accounts in ${resolve(this.folder)} belong to another server that runs, process ${owner}.`);
  }

  /** The process that holds it, if it lives. */
  private owner(): number | undefined {
    try {
      const owner = Number(readFileSync(this.file, 'utf8'));
      if (!(owner > 0) || Date.now() - statSync(this.file).mtimeMs > ABANDONED_AFTER) return undefined;
      // In a container every start may have the number of the last one.
      if (owner === process.pid) return FolderLock.held.has(this.file) ? owner : undefined;
      process.kill(owner, 0);
      return owner;
    } catch (fault) {
      // Somebody else's process lives too.
      return (fault as NodeJS.ErrnoException).code === 'EPERM' ? Number(readFileSync(this.file, 'utf8')) : undefined;
    }
  }
}
