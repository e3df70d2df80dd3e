import type { Mesh } from '../draw/Pen';
import type { SkeletonAnimation } from './SkeletonAnimation';
import type { SkeletonData, Skin } from './SkeletonData';

/** Computed frames for each second of animation. */
const rate = 60;
/** How many frames of an animation its numbers have room for. */
const room = 1 << 16;

/** Frames of a skeleton in one skin. Each is computed when it is first shown, and then serves all who play the same. */
export class FrameCache {
  private readonly frames = new Map<number, readonly Mesh[]>();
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
    const atEnd = time >= animation.duration;
    const frame = atEnd ? Math.ceil(animation.duration * rate) : Math.floor(time * rate + 1e-3);
    const key = animation.index * room + Math.min(frame, room - 1);
    let meshes = this.frames.get(key);
    if (!meshes) {
      meshes = this.compute(animation, atEnd ? animation.duration : frame / rate);
      if (this.frames.size >= this.limit) this.frames.delete(this.frames.keys().next().value as number);
      this.frames.set(key, meshes);
    }
    return meshes;
  }

  private compute(animation: SkeletonAnimation, time: number): readonly Mesh[] {
    const { pose, layers } = this.data;
    pose.reset(this.skin);
    animation.apply(pose, time);
    pose.solve();
    this.newest = layers.map((layer, i) => {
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
