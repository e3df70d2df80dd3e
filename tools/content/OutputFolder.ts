import { mkdirSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { hashOf } from './FileHashes';

/** Milliseconds for which a file that is out of use is kept. */
const patience = 10 * 60_000;

/** The folder that the game loads from. A file's name holds a hash of what is in it, so a file never changes. */
export class OutputFolder {
  private readonly present: Set<string>;

  constructor(private readonly path: string) {
    mkdirSync(path, { recursive: true });
    this.present = new Set(readdirSync(path));
  }

  has(file: string): boolean {
    return this.present.has(file);
  }

  /** Writes under a name made from `a/b.json` and tells that name. */
  write(path: string, data: string | Uint8Array): string {
    const dot = path.lastIndexOf('.');
    const name = `${path.slice(0, dot).replaceAll('/', '-')}.${hashOf(data)}${path.slice(dot)}`;
    if (!this.present.has(name)) this.put(name, data);
    return name;
  }

  read(file: string): unknown {
    return JSON.parse(readFileSync(join(this.path, file), 'utf8'));
  }

  /** Writes a file whose name is fixed. Whoever reads it finds the old or the new one whole. */
  put(name: string, data: string | Uint8Array): void {
    const unfinished = join(this.path, `${name}.part`);
    writeFileSync(unfinished, data);
    renameSync(unfinished, join(this.path, name));
    this.present.add(name);
  }

  /**
   * Removes what has been out of use for a while: until then, a page that is open may still ask for it.
   * `since` tells when each file went out of use; the result is the same for the next time.
   */
  removeUnused(used: Set<string>, since: Record<string, number>): Record<string, number> {
    const unused = [...this.present].filter((file) => !used.has(file)).map((file) => [file, since[file] ?? Date.now()] as const);
    return Object.fromEntries(
      unused.filter(([file, time]) => {
        if (Date.now() - time < patience) return true;
        rmSync(join(this.path, file), { force: true });
        return false;
      }),
    );
  }
}
