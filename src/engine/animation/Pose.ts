import type { Matrix } from '../Matrix';
import type { Picture } from './Picture';
import type { Bone, Skin, Slot } from './SkeletonData';

/** Copies the space of one bone out of a pose's `spaces` into a matrix. */
export function readSpace(spaces: Float64Array, bone: number, into: Matrix): void {
  const at = bone * 6;
  into.a = spaces[at] as number;
  into.b = spaces[at + 1] as number;
  into.c = spaces[at + 2] as number;
  into.d = spaces[at + 3] as number;
  into.tx = spaces[at + 4] as number;
  into.ty = spaces[at + 5] as number;
}

/**
 * The positions of a skeleton's bones and pictures at one moment. Computing them allocates no memory, and all skeletons with the same data
 * share one pose.
 */
export class Pose {
  readonly x: Float64Array;
  readonly y: Float64Array;
  readonly angle: Float64Array;
  readonly scaleX: Float64Array;
  readonly scaleY: Float64Array;
  readonly alpha: Float64Array;
  readonly pictures: (Picture | null)[];
  /** For each bone, the six numbers (a, b, c, d, tx, ty) of a `Matrix` from the bone's space to the node's. */
  readonly spaces: Float64Array;
  private skin: Skin = [];

  constructor(
    private readonly bones: readonly Bone[],
    private readonly slots: readonly Slot[],
  ) {
    const count = bones.length;
    this.x = new Float64Array(count);
    this.y = new Float64Array(count);
    this.angle = new Float64Array(count);
    this.scaleX = new Float64Array(count);
    this.scaleY = new Float64Array(count);
    this.spaces = new Float64Array(count * 6);
    this.alpha = new Float64Array(slots.length);
    this.pictures = slots.map((slot) => slot.picture);
  }

  /** Goes back to the pose at rest. */
  reset(skin: Skin): void {
    this.skin = skin;
    const { bones, slots } = this;
    for (let i = 0; i < bones.length; i++) {
      const bone = bones[i] as Bone;
      this.x[i] = bone.x;
      this.y[i] = bone.y;
      this.angle[i] = bone.angle;
      this.scaleX[i] = bone.scaleX;
      this.scaleY[i] = bone.scaleY;
    }
    for (let i = 0; i < slots.length; i++) {
      const slot = slots[i] as Slot;
      this.alpha[i] = slot.alpha;
      this.pictures[i] = skin[i] ?? slot.picture;
    }
  }

  /** If an animation shows the slot's picture at rest, the skin's picture is shown in its place. */
  show(slot: number, picture: Picture | null): void {
    this.pictures[slot] = picture === this.slots[slot]?.picture ? (this.skin[slot] ?? picture) : picture;
  }

  /** Computes the bones' spaces. Parents come before their children. */
  solve(): void {
    const { bones, spaces, x, y, angle, scaleX, scaleY } = this;
    for (let i = 0, at = 0; i < bones.length; i++, at += 6) {
      const sx = scaleX[i] as number;
      const sy = scaleY[i] as number;
      const tx = x[i] as number;
      const ty = y[i] as number;
      const degrees = angle[i] as number;
      let cos = 1;
      let sin = 0;
      if (degrees !== 0) {
        const turn = degrees * (Math.PI / 180);
        cos = Math.cos(turn);
        sin = Math.sin(turn);
      }
      const a = cos * sx;
      const b = sin * sx;
      const c = -sin * sy;
      const d = cos * sy;
      const parent = (bones[i] as Bone).parent * 6;
      if (parent < 0) {
        spaces[at] = a;
        spaces[at + 1] = b;
        spaces[at + 2] = c;
        spaces[at + 3] = d;
        spaces[at + 4] = tx;
        spaces[at + 5] = ty;
        continue;
      }
      const pa = spaces[parent] as number;
      const pb = spaces[parent + 1] as number;
      const pc = spaces[parent + 2] as number;
      const pd = spaces[parent + 3] as number;
      spaces[at] = pa * a + pc * b;
      spaces[at + 1] = pb * a + pd * b;
      spaces[at + 2] = pa * c + pc * d;
      spaces[at + 3] = pb * c + pd * d;
      spaces[at + 4] = pa * tx + pc * ty + (spaces[parent + 4] as number);
      spaces[at + 5] = pb * tx + pd * ty + (spaces[parent + 5] as number);
    }
  }
}
