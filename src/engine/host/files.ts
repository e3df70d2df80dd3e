/** The device's files, as far as a native app gives access to them. */
export interface Files {
  /** The folder that the game may write to. Its path ends with "/". */
  readonly writable: string;
  /** The folders in which the app looks for the game's files. Files in earlier folders hide those in later ones. */
  searchPaths: readonly string[];
  /** Returns null if the file doesn't exist. A path that doesn't begin with "/" is looked up in the search paths. */
  read(path: string): Promise<Uint8Array | null>;
  /** Writes a file, and creates missing folders. */
  write(path: string, data: string | Uint8Array): Promise<void>;
  /** Moves a file, and replaces one that exists there. */
  move(from: string, to: string): Promise<void>;
  /** Removes a file, or a folder with everything in it. Does nothing if it doesn't exist. */
  remove(path: string): Promise<void>;
}

/** Set by native apps. Null in a browser, which always loads the newest version of the game. */
export let files: Files | null = null;

export function useFiles(next: Files | null): void {
  files = next;
}
