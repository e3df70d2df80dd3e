import type { Mesh } from '../draw/Pen';
import type { Pose } from './Pose';
import type { SkeletonAnimation } from './SkeletonAnimation';
import type { SkeletonData, Skin } from './SkeletonData';

/** Computed frames for each second of animation. */
const rate = 60;
/** How many frames of an animation its numbers have room for. */
const room = 1 << 16;
/** Steps of a sixtieth of a second add up to a little less than a whole frame. */
const tolerance = 1e-3;

/** How many numbers lie in one piece of memory. */
const pieceSize = 4096;

/** Frames of a skeleton in one skin. Each is computed when it is first shown, and then serves all who play the same. */
export class FrameCache {
  private readonly frames = new Map<number, readonly Mesh[]>();
  /** Where the bones are in each frame, for the few skeletons on whose bones something hangs. */
  private readonly spaces = new Map<number, Float64Array>();
  private newest: readonly Mesh[] = [];
  /** What is being computed. Only the corners that count are kept of it. */
  private readonly draft: readonly Mesh[];
  private piece = new Float32Array(0);
  /** How much of it is taken. */
  private taken = 0;

  constructor(
    private readonly data: SkeletonData,
    private readonly skin: Skin,
    /** Beyond it the oldest frame goes for each new one. */
    private readonly limit = 40 * rate,
  ) {
    this.draft = data.layers.map((layer) => layer.createMesh());
  }

  get size(): number {
    return this.frames.size;
  }

  /** The meshes at a time of an animation, one for each layer. Don't change them. */
  get(animation: SkeletonAnimation, time: number): readonly Mesh[] {
    const number = numberOf(animation, time);
    return this.frames.get(number) ?? this.keep(this.frames, number, this.meshes(this.solve(animation, time)));
  }

  /** The bones' spaces at a time of an animation, as in `Pose`. Don't change them. */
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
      // Most frames show the pictures of the one before.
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

  /** Each array with memory of its own would be more for the browser to look after than its numbers. */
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

/** Of the frame that is shown at a time of an animation, among all of its skeleton's. */
function numberOf({ index, duration }: SkeletonAnimation, time: number): number {
  const frame = time >= duration ? Math.ceil(duration * rate) : Math.floor(time * rate + tolerance);
  return index * room + Math.min(frame, room - 1);
}
