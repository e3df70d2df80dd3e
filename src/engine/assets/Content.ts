import type { SkeletonSource } from '../animation/SkeletonSource';

/** The list of all content files. The build writes it, and the loader reads it. File names are relative to the content's folder. */
export interface ContentIndex {
  /** From an atlas's path to its file, an `AtlasFile`. */
  atlases: Record<string, string>;
  /** From a skeleton's path to its file, a `SkeletonFile`. */
  skeletons: Record<string, string>;
  /** From a bitmap font's path to its file, a `FontFile`. */
  fonts: Record<string, string>;
  /** From a folder of tables ("config", "config2") to a file with all its tables, by name. */
  tables: Record<string, string>;
  /** From a language's code ("zh_CN", "zh_TW", "en", "id") to its texts, by key. */
  texts: Record<string, string>;
  /** A file with all sound recipes, by path. */
  sounds: string;
  /** From a pack to the files that it contains. */
  packs?: Record<string, string[]>;
}

/**
 * Where a picture lies: its page; the visible part's place and size on the page, in pixels; the distance from the whole picture's left and
 * top edges to the visible part, and the whole picture's size, in design units.
 */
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
  /** The pages, which are loaded when a picture on them is first needed. `scale` is the number of pixels for one design unit. */
  pages: { file: string; width: number; height: number; scale: number }[];
  frames: Record<string, FrameRow>;
}

/**
 * A skeleton's data, with its pictures in an atlas. `origins` says for each picture where the bone's joint lies: the distance from the
 * picture's left and top in design units.
 */
export interface SkeletonFile {
  data: Omit<SkeletonSource, 'pictures' | 'animations'>;
  /**
   * Each animation by its name, as the JSON text of an `AnimationSource`. Animations are by far the largest part of a skeleton, and most
   * are never played, so each text is parsed only when it is needed.
   */
  animations: Record<string, string>;
  /** For each slot, by its name, the pictures that animations show in it. */
  shown: Record<string, string[]>;
  atlas: AtlasFile;
  origins: Record<string, [number, number]>;
}

export interface FontFile {
  size: number;
  lineHeight: number;
  atlas: AtlasFile;
  /** For each character, the name of its picture and the distance to the next character, in design units at the font size `size`. */
  glyphs: Record<string, { frame: string; advance: number }>;
}
