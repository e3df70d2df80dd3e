import { mkdirSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { hashOf } from './FileHashes';

/** Milliseconds for which a file is kept when it is no longer used. */
const patience = 10 * 60_000;

/** The folder from which the game loads its content. A file's name contains a hash of its content, so files never change. */
export class OutputFolder {
  private readonly present: Set<string>;

  constructor(private readonly path: string) {
    mkdirSync(path, { recursive: true });
    this.present = new Set(readdirSync(path));
  }

  has(file: string): boolean {
    return this.present.has(file);
  }

  /** Writes a file and returns its name, which is made from a path like `a/b.json` and the content's hash. */
  write(path: string, data: string | Uint8Array): string {
    const dot = path.lastIndexOf('.');
    const name = `${path.slice(0, dot).replaceAll('/', '-')}.${hashOf(data)}${path.slice(dot)}`;
    if (!this.present.has(name)) this.put(name, data);
    return name;
  }

  read(file: string): unknown {
    return JSON.parse(readFileSync(join(this.path, file), 'utf8'));
  }

  /** Writes a file whose name has no hash. Others who read it meanwhile get either the old or the new file, never a part of one. */
  put(name: string, data: string | Uint8Array): void {
    const unfinished = join(this.path, `${name}.part`);
    writeFileSync(unfinished, data);
    renameSync(unfinished, join(this.path, name));
    this.present.add(name);
  }

  /**
   * Deletes files that haven't been used for a while. Until then, a page that is still open may ask for them.
   * `since` says when each file went out of use. Returns the same for the next run.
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
