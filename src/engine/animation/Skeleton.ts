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
 * Where its frames come from: computed anew for each step, taken from those that all skeletons with the same data
 * share, or kept for this one alone. It looks the same and tells its listeners the same in every mode.
 */
export type CacheMode = 'realtime' | 'shared' | 'private';

/** Shows and moves a skeleton. Whatever is asked of it before its data has arrived is kept until then. */
export class Skeleton extends Drawable {
  timeScale = 1;
  paused = false;
  /** Hears each event where the animation carries it, once in every pass. */
  onEvent: ((entry: TrackEntry, name: string) => void) | null = null;
  /** Hears each end of a loop, and the end of an animation that plays once. */
  onComplete: ((entry: TrackEntry) => void) | null = null;
  /** Hears once that an animation that plays once has finished by itself; nothing of those cut short. */
  onEnd: ((entry: TrackEntry) => void) | null = null;

  private shown: SkeletonData | null = null;
  private mode: CacheMode = 'realtime';
  private skinName = '';
  /** By their numbers. The list is replaced, never changed, so that a running step keeps its own. */
  #tracks: readonly Track[] = [];
  private frames: FrameCache | null = null;
  #meshes: readonly Mesh[] = [];
  /** The meshes show another moment than the tracks. */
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
  /** Other data ends what was playing. */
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

  /** A name that the data doesn't have shows the slots' own pictures. */
  setSkin(name: string): void {
    if (name === this.skinName) return;
    this.skinName = name;
    this.refresh();
  }

  /** Plays an animation in place of what the track plays and has waiting. Tracks add up, later ones on top. */
  setAnimation(track: number, name: string, loop = false): TrackEntry | null {
    const entry = this.createEntry(track, name, loop, 0);
    if (entry) this.trackAt(track).play(entry);
    this.changed();
    return entry;
  }

  /** Plays an animation `delay` seconds after the one before has finished; a loop ends with its current pass. */
  addAnimation(track: number, name: string, loop = false, delay = 0): TrackEntry | null {
    const entry = this.createEntry(track, name, loop, Math.max(0, delay));
    if (entry) this.trackAt(track).queue.push(entry);
    return entry;
  }

  /** Ends all animations; the skeleton stands at rest. */
  clearTracks(): void {
    for (const track of this.#tracks) track.play(null);
    this.changed();
  }

  /** Hangs a node on a bone, whose movements it follows from now on. */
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

  /** It plays the same, from the start. */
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

  /** Where the bones are at this moment, as in `Pose`. */
  get spaces(): Float64Array | null {
    const { shown, frames } = this;
    if (!shown) return null;
    const only = frames ? this.onlyEntry() : null;
    if (frames && only?.clip) return frames.spacesAt(only.clip, only.time);
    this.solve(shown.pose);
    return shown.pose.spaces;
  }

  /** All skeletons of the data use its pose, so this is good only until the next one does. */
  private solve(pose: Pose): void {
    pose.reset(this.skin);
    for (const { current } of this.#tracks) current?.clip?.apply(pose, current.time);
    pose.solve();
  }

  private tellPassed(entry: TrackEntry): void {
    const { onEnd } = this;
    guarded('skeleton complete', () => this.onComplete?.(entry));
    // Finished is finished, whatever the first listener has started; but one set just now waits for its own animation.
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
    // The pose is solved already.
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

  /** From the solved pose. */
  private writeMeshes(data: SkeletonData): void {
    if (this.#meshes.length === 0) this.#meshes = data.layers.map((layer) => layer.createMesh());
    for (let i = 0; i < this.#meshes.length; i++) data.layers[i]?.write(data.pose, this.#meshes[i] as Mesh);
    this.stale = false;
  }

  /** What plays, if it is one animation alone: only those have computed frames. */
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
