import type { SkeletonSource } from '../animation/SkeletonSource';

/** What the build step of the content writes and the loader reads. File names are relative to the content's folder. */
export interface ContentIndex {
  /** Atlas path to its file, an `AtlasFile`. */
  atlases: Record<string, string>;
  /** Skeleton path to its file, a `SkeletonFile`. */
  skeletons: Record<string, string>;
  /** Bitmap font path to its file, a `FontFile`. */
  fonts: Record<string, string>;
  /** Folder of tables ("config", "config2") to one file with all its tables by name. */
  tables: Record<string, string>;
  /** Language code ("zh_CN", "zh_TW", "en", "id") to its table of texts by key. */
  texts: Record<string, string>;
  /** One file with all sound recipes by path. */
  sounds: string;
  /** Files that hold several of the others, by their names. */
  packs?: Record<string, string[]>;
}

/** Page, place on the page in its pixels (x, y, width, height), offset of that part from the picture's left and top, and the picture's whole size, both in design units. */
export type FrameRow = [
  page: number,
  x: number,
  y: number,
  width: number,
  height: number,
  left: number,
  top: number,
  fullWidth: number,
  fullHeight: number,
];

export interface AtlasFile {
  /** Page pictures, each loaded when a frame on it is first asked for. `scale`: its pixels for one design unit. */
  pages: { file: string; width: number; height: number; scale: number }[];
  frames: Record<string, FrameRow>;
}

/** The skeleton's data with its pictures packed; `origins` tells where the joint lies in each, from its left and top in design units. */
export interface SkeletonFile {
  data: Omit<SkeletonSource, 'pictures' | 'animations'>;
  /** Each an `AnimationSource` as text, by its name. They are by far the largest part, and most of them are never played. */
  animations: Record<string, string>;
  /** The pictures that they put into the slots, by the slot's name. */
  shown: Record<string, string[]>;
  atlas: AtlasFile;
  origins: Record<string, [number, number]>;
}

export interface FontFile {
  size: number;
  lineHeight: number;
  atlas: AtlasFile;
  /** Character to its frame's name and the step to the next character, in design units at `size`. */
  glyphs: Record<string, { frame: string; advance: number }>;
}
