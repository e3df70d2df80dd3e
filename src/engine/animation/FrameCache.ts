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

/** Frames of a skeleton in one skin. Each is computed when it is first shown, and then serves all who play the same. */
export class FrameCache {
  private readonly frames = new Map<number, readonly Mesh[]>();
  /** Where the bones are in each frame, for the few skeletons on whose bones something hangs. */
  private readonly spaces = new Map<number, Float64Array>();
  private newest: readonly Mesh[] = [];

  constructor(
    private readonly data: SkeletonData,
    private readonly skin: Skin,
    /** Beyond it the oldest frame goes for each new one. */
    private readonly limit = 40 * rate,
  ) {}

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
      const mesh = layer.createMesh();
      layer.write(pose, mesh);
      // Most frames show the pictures of the one before.
      const before = this.newest[i]?.uvs;
      if (before?.every((value, at) => value === mesh.uvs[at])) mesh.uvs = before;
      return mesh;
    });
    return this.newest;
  }
}

/** Of the frame that is shown at a time of an animation, among all of its skeleton's. */
function numberOf({ index, duration }: SkeletonAnimation, time: number): number {
  const frame = time >= duration ? Math.ceil(duration * rate) : Math.floor(time * rate + tolerance);
  return index * room + Math.min(frame, room - 1);
}
