/** A skeleton as it is written by hand: pictures that hang on bones, and animations that move them. */
export interface SkeletonSource {
  /** Picture name to SVG text. The point (0, 0) of the SVG lies on the bone's joint. */
  pictures: Record<string, string>;
  /** Parents stand before their children. The first bone is the root. */
  bones: BoneSource[];
  /** What hangs on the bones, from back to front. */
  slots: SlotSource[];
  /** Skin name to the pictures that replace those of the slots, by the slot's name. */
  skins?: Record<string, Record<string, string>>;
  animations: Record<string, AnimationSource>;
  /** Further names of animations. */
  aliases?: Record<string, string>;
}

export interface BoneSource {
  name: string;
  parent?: string;
  /** Place in the parent's space, y up. */
  x?: number;
  y?: number;
  /** Degrees, anticlockwise. */
  angle?: number;
  scaleX?: number;
  scaleY?: number;
}

export interface SlotSource {
  name: string;
  bone: string;
  /** The picture shown at rest; none shows nothing until an animation or a skin gives one. */
  picture?: string;
  /** 0xRRGGBB. */
  color?: number;
  /** 0 to 1. */
  alpha?: number;
  /** Adds its light to what lies below. */
  glow?: boolean;
}

export interface AnimationSource {
  /** Seconds. */
  duration: number;
  bones?: Record<string, BoneTracks>;
  slots?: Record<string, SlotTracks>;
  /** [time, name]: what the game waits for. */
  events?: [number, string][];
}

/** Offsets from the pose at rest: x, y and angle are added, scales are multiplied. */
export interface BoneTracks {
  x?: Key[];
  y?: Key[];
  angle?: Key[];
  scaleX?: Key[];
  scaleY?: Key[];
}

export interface SlotTracks {
  alpha?: Key[];
  /** [time, picture]; null hides the slot. */
  picture?: [number, string | null][];
}

/** [time, value, way to the next key]. Without a way the value runs straight; "smooth" eases in and out, "step" jumps at the next key. */
export type Key = [time: number, value: number, way?: 'linear' | 'smooth' | 'step'];
