import type { ContentIndex } from '#engine/assets/Content';
import type { Detail } from './detail';
import type { First } from './first';
import type { Shelf } from './Shelf';
import type { WorkerPool } from './WorkerPool';

/** The smallest part of the content that is built as a whole, for example an atlas, a skeleton, or all texts. */
export interface Unit {
  kind: Exclude<keyof ContentIndex, 'packs'>;
  /** The path by which the game loads the unit. */
  path: string;
  /** The paths of the unit's sources, from the project's root. */
  files: string[];
  /** How finely the unit's pictures are drawn. */
  detail: Detail;
  /** Which of the unit's pictures a new player sees soon. */
  first: First;
}

export interface Tools {
  root: string;
  pool: WorkerPool;
  /** Keeps finished atlases, so that they needn't be drawn again. */
  shelf: Shelf;
  /** Writes a file into the output and returns its name, which is made from `path` and a hash of the data. */
  write(path: string, data: string | Uint8Array): string;
}

/** Writes the unit's files and returns its entries in the content's index: paths and the names of their files. */
export type Builder = (unit: Unit, tools: Tools) => Promise<Record<string, string>>;
