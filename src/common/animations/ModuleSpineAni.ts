import { type CacheMode, Skeleton } from '#engine/animation/Skeleton';
import type { SkeletonData } from '#engine/animation/SkeletonData';
import type { TrackEntry } from '#engine/animation/Track';
import { Node } from '#engine/Node';
import { i18nSpine } from '#i18n/i18nSpine';
import { NodeBase } from '../nodes/NodeBase';
import { loadSpine } from '../res/loading';

/**
 * A skeletal animation that code makes and places. Its file is loaded when its node is first shown; what it was asked to
 * play before is played then.
 */
export class ModuleSpineAni extends NodeBase {
  /** Empty when the data comes through `createSpine`. */
  filePath = '';
  /** What `play` plays. */
  aniName = '';
  /** Place of the skeleton's node in the wrapper's. */
  offsetX = 0;
  offsetY = 0;
  isLoaded = false;

  protected skeleton: Skeleton | null = null;
  /** The loop flag of a play that waits for the data. */
  protected waiting: boolean | null = null;
  private realtime = false;
  private localized = false;

  static new(filePath: string, aniName = '', offsetX = 0, offsetY = 0): ModuleSpineAni {
    return Object.assign(new Node().addComponent(ModuleSpineAni), { filePath, aniName, offsetX, offsetY });
  }

  /** On a node of its own, a child of the wrapper's. */
  get spine(): Skeleton {
    this.skeleton ??= this.makeSkeleton();
    return this.skeleton;
  }

  override onLoad(): void {
    if (!this.isLoaded) this.changeSpine(null, this.filePath);
  }

  play(loop = false): void {
    if (this.isLoaded) this.spine.setAnimation(0, this.aniName, loop);
    else this.waiting = loop;
  }

  /** Leaves `aniName` as it is, unless the data is still to come. */
  playAni(name: string, loop = false): void {
    if (this.isLoaded) {
      this.spine.setAnimation(0, name, loop);
      return;
    }
    this.aniName = name;
    this.waiting = loop;
  }

  setAniName(name: string): void {
    this.aniName = name;
  }

  /** Does nothing before the data has arrived. */
  playStand(loop = false): void {
    if (this.isLoaded) this.spine.setAnimation(0, 'stand', loop);
  }

  /** Does nothing before the data has arrived. */
  playStandBy(loop = false): void {
    if (this.isLoaded) this.spine.setAnimation(0, 'standby', loop);
  }

  pause(): void {
    this.spine.paused = true;
  }

  resume(): void {
    this.spine.paused = false;
  }

  /** Hears once that an animation played once has finished. After 'realtime' was chosen it hears each end of a loop, too. */
  setAnimationEnded(listener: ((entry: TrackEntry) => void) | null): void {
    if (this.realtime) this.spine.onComplete = listener;
    else this.spine.onEnd = listener;
  }

  /** Hears each end of the animation, also of a loop. */
  setCompleteCallBack(listener: ((entry: TrackEntry) => void) | null): void {
    this.spine.onComplete = listener;
  }

  /** Hears the events of the animation by their names. */
  setFrameCallBack(listener: ((entry: TrackEntry, event: string) => void) | null): void {
    this.spine.onEvent = listener;
  }

  setTimeScale(scale: number): void {
    this.spine.timeScale = scale;
  }

  setSkin(name: string): void {
    this.spine.setSkin(name);
  }

  setAnimationCacheMode(mode: CacheMode): void {
    this.realtime = mode === 'realtime';
    this.spine.cacheMode = mode;
  }

  /** For callers outside: pictures are always blended as they were made. */
  isPremultipliedAlpha(_is: boolean): void {}

  /** The skin follows the language. */
  setI18nSpine(): this {
    this.localized = true;
    this.skeleton?.node.addComponent(i18nSpine);
    return this;
  }

  /** Shows data that is already loaded. Nothing happens when the wrapper or its skeleton has gone meanwhile. */
  createSpine(data: SkeletonData): void {
    const { spine, waiting } = this;
    if (!this.isValid || !spine.isValid) return;
    this.isLoaded = true;
    this.waiting = null;
    spine.node.setPosition(this.offsetX, this.offsetY);
    spine.data = data;
    spine.getComponent(i18nSpine)?._resetValue();
    if (waiting !== null) this.play(waiting);
  }

  /** Shows other data, or that of another file, also after the skeleton's node was destroyed. */
  changeSpine(data: SkeletonData | null, path: string): void {
    if (!this.skeleton?.isValid) this.skeleton = this.makeSkeleton();
    this.filePath = path;
    if (data) this.createSpine(data);
    else if (path) {
      this.isLoaded = false;
      loadSpine(path, (loaded) => {
        if (this.filePath === path) this.createSpine(loaded);
      });
    }
  }

  private makeSkeleton(): Skeleton {
    const node = new Node('spine');
    node.setPosition(this.offsetX, this.offsetY);
    this.node.addChild(node);
    const skeleton = node.addComponent(Skeleton);
    if (this.localized) node.addComponent(i18nSpine);
    return skeleton;
  }
}
