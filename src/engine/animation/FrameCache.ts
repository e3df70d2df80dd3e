import type { Mesh } from '../draw/Pen';
import type { Pose } from './Pose';
import type { SkeletonAnimation } from './SkeletonAnimation';
import type { SkeletonData, Skin } from './SkeletonData';

/** The number of computed frames for each second of an animation. */
const rate = 60;
/** The highest number of frames that an animation can have: each animation gets this many numbers for its frames. */
const room = 1 << 16;
/** Sums of steps of 1/60 second are slightly less than a whole frame; this much may be missing. */
const tolerance = 1e-3;

/** The frames' numbers lie in shared arrays of this length. */
const pieceSize = 4096;

/**
 * The computed frames of a skeleton in one skin. Each frame is computed when it is first shown, and then reused by all skeletons that play
 * the same animation.
 */
export class FrameCache {
  private readonly frames = new Map<number, readonly Mesh[]>();
  /** The places of the bones in each frame. Only needed for the few skeletons that have nodes attached to their bones. */
  private readonly spaces = new Map<number, Float64Array>();
  private newest: readonly Mesh[] = [];
  /** Meshes for computing a frame. Of these, only the corners that are used are kept. */
  private readonly draft: readonly Mesh[];
  private piece = new Float32Array(0);
  /** How many numbers of `piece` are used. */
  private taken = 0;

  constructor(
    private readonly data: SkeletonData,
    private readonly skin: Skin,
    /** The largest number of frames. Beyond it, each new frame replaces the oldest one. */
    private readonly limit = 40 * rate,
  ) {
    this.draft = data.layers.map((layer) => layer.createMesh());
  }

  get size(): number {
    return this.frames.size;
  }

  /** Returns the meshes for a time of an animation, one for each layer. They are shared, so don't change them. */
  get(animation: SkeletonAnimation, time: number): readonly Mesh[] {
    const number = numberOf(animation, time);
    return this.frames.get(number) ?? this.keep(this.frames, number, this.meshes(this.solve(animation, time)));
  }

  /** Returns the bones' spaces for a time of an animation, as in `Pose`. They are shared, so don't change them. */
  spacesAt(animation: SkeletonAnimation, time: number): Float64Array {
    const number = numberOf(animation, time);
    return this.spaces.get(number) ?? this.keep(this.spaces, number, this.solve(animation, time).spaces.slice());
  }

  private keep<T>(known: Map<number, T>, number: number, frame: T): T {
    if (known.size >= this.limit) known.delete(known.keys().next().value as number);
    known.set(number, frame);
    return frame;
  }

  private solve(animation: SkeletonAnimation, time: number): Pose {
    const { pose } = this.data;
    pose.reset(this.skin);
    animation.apply(pose, time >= animation.duration ? animation.duration : Math.floor(time * rate + tolerance) / rate);
    pose.solve();
    return pose;
  }

  private meshes(pose: Pose): readonly Mesh[] {
    this.newest = this.data.layers.map((layer, i) => {
      const draft = this.draft[i] as Mesh;
      layer.write(pose, draft);
      const { texture, indices, cornerCount = 0, positions, uvs, colors } = draft;
      // Most frames show the same pictures as the one before, so they can share its texture coordinates.
      const before = this.newest[i]?.uvs;
      return {
        texture,
        indices,
        cornerCount,
        colors: colors?.slice(0, cornerCount),
        positions: this.store(positions, cornerCount * 2),
        uvs: before && isSame(before, uvs, cornerCount * 2) ? before : this.store(uvs, cornerCount * 2),
      };
    });
    return this.newest;
  }

  /** Copies the numbers into a shared array. Thousands of small arrays would cost the browser more memory than the numbers themselves. */
  private store(numbers: Float32Array, count: number): Float32Array {
    if (this.taken + count > this.piece.length) {
      this.piece = new Float32Array(Math.max(pieceSize, count));
      this.taken = 0;
    }
    const kept = this.piece.subarray(this.taken, this.taken + count);
    for (let i = 0; i < count; i++) kept[i] = numbers[i] as number;
    this.taken += count;
    return kept;
  }
}

function isSame(known: Float32Array, numbers: Float32Array, count: number): boolean {
  if (known.length !== count) return false;
  for (let i = 0; i < count; i++) if (known[i] !== numbers[i]) return false;
  return true;
}

/** The number of the frame that is shown at a time of an animation. It is unique among all animations of the skeleton. */
function numberOf({ index, duration }: SkeletonAnimation, time: number): number {
  const frame = time >= duration ? Math.ceil(duration * rate) : Math.floor(time * rate + tolerance);
  return index * room + Math.min(frame, room - 1);
}
