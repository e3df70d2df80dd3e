import type { ContentIndex } from '#engine/assets/Content';
import type { Detail } from './detail';
import type { First } from './first';
import type { Shelf } from './Shelf';
import type { WorkerPool } from './WorkerPool';

/** What is built, kept and built anew as a whole: an atlas, a skeleton, all texts. */
export interface Unit {
  kind: Exclude<keyof ContentIndex, 'packs'>;
  /** The path by which the game loads it. */
  path: string;
  /** Its sources, from the project's root. */
  files: string[];
  /** How finely its pictures are drawn. */
  detail: Detail;
  /** Which of its pictures a newcomer meets soon. */
  first: First;
}

export interface Tools {
  root: string;
  pool: WorkerPool;
  /** Keeps finished atlases. */
  shelf: Shelf;
  /** Writes a file of the output, named after `path` and its content, and tells its name. */
  write(path: string, data: string | Uint8Array): string;
}

/** Writes the unit's files and tells what the index says of it: paths and the names of their files. */
export type Builder = (unit: Unit, tools: Tools) => Promise<Record<string, string>>;
