/** The device's files, as far as the game's own shell opens them. */
export interface Files {
  /** The folder that the game may write to, with "/" at its end. */
  readonly writable: string;
  /** Where the shell looks for the game's files. One found earlier hides those in later folders. */
  searchPaths: readonly string[];
  /** Null when there is no such file. A path that doesn't begin with "/" is looked for in the search paths. */
  read(path: string): Promise<Uint8Array | null>;
  /** Makes the folders that are missing. */
  write(path: string, data: string | Uint8Array): Promise<void>;
  /** A file takes the place of one that is there. */
  move(from: string, to: string): Promise<void>;
  /** A file, or a folder with everything in it; nothing happens when there is none. */
  remove(path: string): Promise<void>;
}

/** A native shell puts its own here; a browser has none, and always loads the newest game. */
export let files: Files | null = null;

export function useFiles(next: Files | null): void {
  files = next;
}
