import { mkdirSync, readdirSync, readFileSync, renameSync, rmSync, statSync, utimesSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { deserialize, serialize } from 'node:v8';
import { hashOf } from './FileHashes';

/**
 * Keeps results in files, so that the same work isn't done twice. A result is found by its source and by the code that made it. When the
 * folder is full, the results that haven't been used for the longest time are deleted.
 */
export class Shelf {
  private grown = false;

  constructor(
    private readonly folder: string,
    /** A hash of the code that does the work. */
    private readonly print: string,
    /** The largest size of the folder, in bytes. */
    private readonly limit = 400_000_000,
  ) {}

  async keep<T>(source: string, make: () => Promise<T>): Promise<T> {
    const file = join(this.folder, hashOf(this.print + source));
    try {
      const kept = deserialize(readFileSync(file)) as T;
      utimesSync(file, new Date(), new Date());
      return kept;
    } catch {
      const made = await make();
      this.put(file, serialize(made));
      return made;
    }
  }

  private put(file: string, data: Buffer): void {
    const unfinished = `${file}.${process.pid}`;
    try {
      mkdirSync(this.folder, { recursive: true });
      writeFileSync(unfinished, data);
      renameSync(unfinished, file);
      this.grown = true;
    } catch {
      // If results can't be kept, everything still works, but slower. `tidy` will delete the unfinished file some day.
    }
  }

  tidy(): void {
    if (!this.grown) return;
    const files = readdirSync(this.folder)
      .map((name) => ({ file: join(this.folder, name), stat: statSync(join(this.folder, name), { throwIfNoEntry: false }) }))
      .sort((a, b) => (b.stat?.mtimeMs ?? 0) - (a.stat?.mtimeMs ?? 0));
    let size = 0;
    for (const { file, stat } of files) {
      size += stat?.size ?? 0;
      if (size > this.limit) rmSync(file, { force: true });
    }
  }
}
