/** A skeleton as it is written by hand: pictures on bones, and animations that move the bones. */
export interface SkeletonSource {
  /** From a picture's name to its SVG text. The point (0, 0) of the SVG lies on the bone's joint. */
  pictures: Record<string, string>;
  /** Parents come before their children. The first bone is the root. */
  bones: BoneSource[];
  /** The places for pictures on the bones, from back to front. */
  slots: SlotSource[];
  /** For each skin, the pictures that replace those of the slots, by the slot's name. */
  skins?: Record<string, Record<string, string>>;
  animations: Record<string, AnimationSource>;
  /** Other names for animations. */
  aliases?: Record<string, string>;
}

export interface BoneSource {
  name: string;
  parent?: string;
  /** The place in the parent's space; y points up. */
  x?: number;
  y?: number;
  /** In degrees, anticlockwise. */
  angle?: number;
  scaleX?: number;
  scaleY?: number;
}

export interface SlotSource {
  name: string;
  bone: string;
  /** The picture at rest. Without one, the slot is empty until an animation or a skin shows something in it. */
  picture?: string;
  /** As 0xRRGGBB. */
  color?: number;
  /** 0 to 1. */
  alpha?: number;
  /** If true, the picture's light is added to what lies behind it. */
  glow?: boolean;
}

export interface AnimationSource {
  /** In seconds. */
  duration: number;
  bones?: Record<string, BoneTracks>;
  slots?: Record<string, SlotTracks>;
  /** [time, name] of each event that the game reacts to. */
  events?: [number, string][];
}

/** Changes from the pose at rest: x, y and angle are added, and scales are multiplied. */
export interface BoneTracks {
  x?: Key[];
  y?: Key[];
  angle?: Key[];
  scaleX?: Key[];
  scaleY?: Key[];
}

export interface SlotTracks {
  alpha?: Key[];
  /** [time, picture]. Null hides the slot. */
  picture?: [number, string | null][];
}

/**
 * [time, value, way to the next key]. The value changes evenly by default; with "smooth" it starts and ends slowly, with "step" it stays
 * until the next key.
 */
export type Key = [time: number, value: number, way?: 'linear' | 'smooth' | 'step'];
