import { Drawable } from '../draw/Drawable';
import type { Mesh, Pen } from '../draw/Pen';
import type { Node } from '../Node';
import { guarded } from '../report';
import { BoneNodes } from './BoneNodes';
import { FrameCache } from './FrameCache';
import type { Pose } from './Pose';
import { noSkin, type SkeletonData } from './SkeletonData';
import { Track, TrackEntry, type TrackListener } from './Track';

/**
 * Where a skeleton's frames come from: 'realtime' computes each one, 'shared' reuses those of all skeletons with the same data, 'private'
 * keeps some for this skeleton alone. Looks and events are the same in every mode.
 */
export type CacheMode = 'realtime' | 'shared' | 'private';

/** Shows and animates a skeleton. Animations and skins may be set before its data is loaded; they begin when it is. */
export class Skeleton extends Drawable {
  timeScale = 1;
  paused = false;
  /** Called for each event of an animation, once in every pass. */
  onEvent: ((entry: TrackEntry, name: string) => void) | null = null;
  /** Called at the end of each pass of a loop, and at the end of an animation that plays once. */
  onComplete: ((entry: TrackEntry) => void) | null = null;
  /** Called when an animation that plays once has reached its end, but not when it was replaced before. */
  onEnd: ((entry: TrackEntry) => void) | null = null;

  private shown: SkeletonData | null = null;
  private mode: CacheMode = 'realtime';
  private skinName = '';
  /** Sorted by their numbers. A change replaces the list, so that a running step keeps the old one. */
  #tracks: readonly Track[] = [];
  private frames: FrameCache | null = null;
  #meshes: readonly Mesh[] = [];
  /** Whether the meshes must be computed again because the animations have moved on. */
  private stale = true;
  #boneNodes: BoneNodes | null = null;
  private readonly listener: TrackListener = {
    mayGoOn: () => this.awake && !this.paused,
    event: (entry, name) => guarded('skeleton event', () => this.onEvent?.(entry, name)),
    passed: (entry) => this.tellPassed(entry),
  };

  get data(): SkeletonData | null {
    return this.shown;
  }
  /** Setting other data ends all animations. */
  set data(data: SkeletonData | null) {
    if (data === this.shown) return;
    if (this.shown) this.clearTracks();
    this.shown = data;
    this.#meshes = [];
    if (data) for (const track of this.#tracks) track.bind(data);
    this.refresh();
  }

  get cacheMode(): CacheMode {
    return this.mode;
  }
  set cacheMode(mode: CacheMode) {
    if (mode === this.mode) return;
    this.mode = mode;
    this.refresh();
  }

  /** Shows the pictures of a skin. If the data has no skin with this name, the slots show their own pictures. */
  setSkin(name: string): void {
    if (name === this.skinName) return;
    this.skinName = name;
    this.refresh();
  }

  /**
   * Plays an animation at once, instead of everything that the track plays or has queued. Several tracks can play together: their movements
   * add up, and slots show the picture and opacity of the highest track.
   */
  setAnimation(track: number, name: string, loop = false): TrackEntry | null {
    const entry = this.createEntry(track, name, loop, 0);
    if (entry) this.trackAt(track).play(entry);
    this.changed();
    return entry;
  }

  /** Queues an animation. It begins `delay` seconds after the one before it has ended; a loop ends with its current pass. */
  addAnimation(track: number, name: string, loop = false, delay = 0): TrackEntry | null {
    const entry = this.createEntry(track, name, loop, Math.max(0, delay));
    if (entry) this.trackAt(track).queue.push(entry);
    return entry;
  }

  /** Ends all animations. The skeleton returns to its pose at rest. */
  clearTracks(): void {
    for (const track of this.#tracks) track.play(null);
    this.changed();
  }

  /** Attaches a node to a bone. From now on it moves with the bone. */
  attach(node: Node, boneName: string): void {
    this.#boneNodes ??= new BoneNodes(this);
    this.#boneNodes.get(boneName).addChild(node);
  }

  override update(dt: number): void {
    if (!this.shown || this.paused) return;
    const step = dt * this.timeScale;
    if (step <= 0) return;
    let moves = false;
    for (const track of this.#tracks) {
      if (track.rests) continue;
      track.advance(step);
      moves = true;
    }
    if (moves && this.isValid) this.changed();
  }

  /** A copy plays the same animations, from the start. */
  override copied(original: this, copyOf: <T>(thing: T) => T): void {
    for (const { number, current, queue } of original.#tracks) {
      if (current) this.setAnimation(number, current.animation, current.loop);
      for (const { animation, loop, delay } of queue) this.addAnimation(number, animation, loop, delay);
    }
    if (original.#boneNodes) this.#boneNodes = original.#boneNodes.copy(this, copyOf);
  }

  draw(pen: Pen): void {
    const { shown, node } = this;
    if (!shown) return;
    const meshes = this.currentMeshes(shown);
    for (let i = 0; i < meshes.length; i++) {
      pen.mesh(meshes[i] as Mesh, node.world, node.color, shown.layers[i]?.blend);
    }
  }

  /** The current places of the bones, as in `Pose`. */
  get spaces(): Float64Array | null {
    const { shown, frames } = this;
    if (!shown) return null;
    const only = frames ? this.onlyEntry() : null;
    if (frames && only?.clip) return frames.spacesAt(only.clip, only.time);
    this.solve(shown.pose);
    return shown.pose.spaces;
  }

  /** All skeletons with the same data share the pose, so the result is only valid until another one is solved. */
  private solve(pose: Pose): void {
    pose.reset(this.skin);
    for (const { current } of this.#tracks) current?.clip?.apply(pose, current.time);
    pose.solve();
  }

  private tellPassed(entry: TrackEntry): void {
    const { onEnd } = this;
    guarded('skeleton complete', () => this.onComplete?.(entry));
    // `onEnd` is called even if `onComplete` has started another animation. But if `onComplete` has set a new `onEnd`, that one waits for
    // the new animation.
    if (!entry.loop && onEnd && onEnd === this.onEnd && this.isValid) guarded('skeleton end', () => onEnd(entry));
  }

  private get skin() {
    return this.shown?.skins.get(this.skinName) ?? noSkin;
  }

  private refresh(): void {
    const { shown, mode } = this;
    if (!shown || mode === 'realtime') this.frames = null;
    else this.frames = mode === 'shared' ? shown.framesOf(this.skin) : new FrameCache(shown, this.skin);
    this.changed();
  }

  private changed(): void {
    this.stale = true;
    this.alter();
    if (!this.#boneNodes || !this.shown) return;
    this.#boneNodes.place();
    // Placing the bones' nodes has already solved the pose, so the meshes are written at once.
    if (!this.frames) this.writeMeshes(this.shown);
  }

  private currentMeshes(data: SkeletonData): readonly Mesh[] {
    const { frames } = this;
    const only = frames ? this.onlyEntry() : null;
    if (frames && only?.clip) return frames.get(only.clip, only.time);
    if (this.stale) {
      this.solve(data.pose);
      this.writeMeshes(data);
    }
    return this.#meshes;
  }

  /** Writes the meshes from the solved pose. */
  private writeMeshes(data: SkeletonData): void {
    if (this.#meshes.length === 0) this.#meshes = data.layers.map((layer) => layer.createMesh());
    for (let i = 0; i < this.#meshes.length; i++) data.layers[i]?.write(data.pose, this.#meshes[i] as Mesh);
    this.stale = false;
  }

  /** Returns the current animation if it is the only one; otherwise null. Only single animations have stored frames. */
  private onlyEntry(): TrackEntry | null {
    let only: TrackEntry | null = null;
    for (const { current } of this.#tracks) {
      if (!current) continue;
      if (only) return null;
      only = current;
    }
    return only;
  }

  private createEntry(track: number, name: string, loop: boolean, delay: number): TrackEntry | null {
    const entry = new TrackEntry(name, loop, track, delay);
    if (this.shown && !entry.bind(this.shown)) return null;
    return entry;
  }

  private trackAt(number: number): Track {
    let track = this.#tracks.find((one) => one.number === number);
    if (!track) {
      track = new Track(number, this.listener);
      this.#tracks = [...this.#tracks, track].sort((a, b) => a.number - b.number);
    }
    return track;
  }
}
