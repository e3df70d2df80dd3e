/*
 * Turns a loaded skeleton file into the read-only data that skeleton components share. The
 * constructor replaces names by numbers and picture objects, and throws if a bone or slot is
 * unknown. Animations keep the same lookups and use them later, when their text is first parsed.
 * Besides the fixed data, it holds two things that change while skeletons are shown: one pose for
 * computing frames and a store of frames for each skin.
 */
import type { SkeletonFile } from '../assets/Content';
import type { SpriteFrame } from '../draw/SpriteFrame';
import { FrameCache } from './FrameCache';
import { Picture } from './Picture';
import { Pose } from './Pose';
import { SkeletonAnimation } from './SkeletonAnimation';
import { layersOf, type SkeletonLayer } from './SkeletonLayer';

export interface Bone {
  readonly name: string;
  /** The number of the parent; -1 for a root. Parents come before their children. */
  readonly parent: number;
  /**
   * Position, angle in degrees and scale describe the bone at rest, relative to its parent.
   * Animations add to x, y and angle but multiply the scales.
   */
  readonly x: number;
  readonly y: number;
  readonly angle: number;
  readonly scaleX: number;
  readonly scaleY: number;
}

export interface Slot {
  readonly name: string;
  readonly bone: number;
  /**
   * Null if the slot is empty at rest; an animation can still show a picture in it.
   */
  readonly picture: Picture | null;
  /** As 0x00BBGGRR. */
  readonly color: number;
  /**
   * The opacity at rest. An animation replaces this value instead of multiplying it.
   */
  readonly alpha: number;
  readonly glow: boolean;
}

/** The pictures that replace those of the slots, by the slot's number. */
export type Skin = readonly (Picture | undefined)[];
/**
 * Use this one object wherever there is no skin: stored frames are found by the identity of the
 * skin, so another empty list would get its own cache.
 */
export const noSkin: Skin = [];

/** A loaded skeleton. Any number of `Skeleton` components can show it. */
export class SkeletonData {
  readonly bones: readonly Bone[];
  readonly slots: readonly Slot[];
  readonly skins: ReadonlyMap<string, Skin>;
  readonly animations: ReadonlyMap<string, SkeletonAnimation>;
  /** The meshes that make up the skeleton, from back to front. */
  readonly layers: readonly SkeletonLayer[];
  /** Used for computing the next frame of any skeleton with this data. */
  readonly pose: Pose;
  private readonly sharedFrames = new Map<Skin, FrameCache>();

  constructor({ data, animations: texts, shown, origins }: SkeletonFile, frameOf: (picture: string) => SpriteFrame) {
    const pictures = new Map<string, Picture>();
    // Makes one `Picture` for each name, so slots, skins and animations that use the same name get
    // the same object.
    const picture = (name: string): Picture => {
      let made = pictures.get(name);
      if (!made) {
        made = new Picture(name, frameOf(name), origins[name] ?? [0, 0]);
        pictures.set(name, made);
      }
      return made;
    };
    // If a name occurs twice, the later one wins. The error for an unknown name comes at lookup,
    // which for animations means when they are first read.
    const numbers = (named: { name: string }[], kind: string) => {
      const byName = new Map(named.map(({ name }, i) => [name, i]));
      return (name: string): number => {
        const number = byName.get(name);
        if (number === undefined) throw new Error(`the skeleton has no ${kind} "${name}"`);
        return number;
      };
    };
    const names = { bone: numbers(data.bones, 'bone'), slot: numbers(data.slots, 'slot'), picture };

    this.bones = data.bones.map((bone, i) => {
      const parent = bone.parent === undefined ? -1 : names.bone(bone.parent);
      // A root has -1 and passes. A bone that names itself or a later bone is refused, so going
      // through the list in order meets each parent first.
      if (parent >= i) throw new Error(`the bone "${bone.name}" must come after its parent`);
      const { name, x = 0, y = 0, angle = 0, scaleX = 1, scaleY = 1 } = bone;
      return { name, parent, x, y, angle, scaleX, scaleY };
    });
    // The file has colours as 0xRRGGBB, so red and blue change places: 0xff8000 becomes 0x0080ff.
    this.slots = data.slots.map(({ name, bone, picture: shown, color = 0xffffff, alpha = 1, glow = false }) => ({
      name,
      bone: names.bone(bone),
      picture: shown === undefined ? null : picture(shown),
      color: ((color & 255) << 16) | (color & 0xff00) | ((color >> 16) & 255),
      alpha,
      glow,
    }));
    this.skins = new Map(
      Object.entries(data.skins ?? {}).map(([name, bySlot]) => {
        // Slots that the skin doesn't mention stay holes in the list and read as undefined, so
        // they keep their own pictures.
        const skin: (Picture | undefined)[] = [];
        for (const [slot, shown] of Object.entries(bySlot)) skin[names.slot(slot)] = picture(shown);
        return [name, skin];
      }),
    );
    const animations = new Map(Object.entries(texts).map(([name, text], i) => [name, new SkeletonAnimation(name, i, text, names)]));
    // An alias points to the same animation object, with the same index and parsed content. An
    // alias for an unknown animation is ignored.
    for (const [alias, name] of Object.entries(data.aliases ?? {})) {
      const animation = animations.get(name);
      if (animation) animations.set(alias, animation);
    }
    this.animations = animations;
    // `layersOf` receives this object itself, so the bones, slots, skins and animations must be
    // set before.
    this.layers = layersOf(this, new Map(Object.entries(shown).map(([slot, all]) => [names.slot(slot), all.map(picture)])));
    this.pose = new Pose(this.bones, this.slots);
  }

  /** The stored frames that all skeletons with this data and skin share. */
  framesOf(skin: Skin): FrameCache {
    // A cache is made when a skin is first asked for and then kept as long as the data.
    let frames = this.sharedFrames.get(skin);
    if (!frames) {
      frames = new FrameCache(this, skin);
      this.sharedFrames.set(skin, frames);
    }
    return frames;
  }
}
