import { type CacheMode, Skeleton } from '#engine/animation/Skeleton';
import type { SkeletonData } from '#engine/animation/SkeletonData';
import type { TrackEntry } from '#engine/animation/Track';
import { Node } from '#engine/Node';
import { i18nSpine } from '#i18n/i18nSpine';
import { NodeBase } from '../nodes/NodeBase';
import { loadSpine } from '../res/loading';

/**
 * A skeletal animation that code creates and places. Its file is loaded when its node is first shown. A call of `play` before that takes
 * effect as soon as the file has loaded.
 */
export class ModuleSpineAni extends NodeBase {
  /** The path of the skeleton's file. It stays empty when the data comes through `createSpine`. */
  filePath = '';
  /** The animation that `play` plays. */
  aniName = '';
  /** The position of the skeleton's node inside the node of this component. */
  offsetX = 0;
  offsetY = 0;
  isLoaded = false;

  protected skeleton: Skeleton | null = null;
  /** The `loop` argument of a `play` that waits for the data, or null if none waits. */
  protected waiting: boolean | null = null;
  private realtime = false;
  private localized = false;

  static new(filePath: string, aniName = '', offsetX = 0, offsetY = 0): ModuleSpineAni {
    return Object.assign(new Node().addComponent(ModuleSpineAni), { filePath, aniName, offsetX, offsetY });
  }

  /** The skeleton. It has a node of its own, a child of this component's node. */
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

  /** Plays an animation. Only before the data has loaded does this change `aniName`, too. */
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

  /** Sets a listener for the end of an animation that doesn't loop. In the mode 'realtime' it is also called at each end of a loop. */
  setAnimationEnded(listener: ((entry: TrackEntry) => void) | null): void {
    if (this.realtime) this.spine.onComplete = listener;
    else this.spine.onEnd = listener;
  }

  /** Sets a listener for each end of the animation, also when it loops. */
  setCompleteCallBack(listener: ((entry: TrackEntry) => void) | null): void {
    this.spine.onComplete = listener;
  }

  /** Sets a listener for the events of the animation. It gets their names. */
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

  /** Does nothing. Pages outside of this repository call it, but pictures are always blended the way they were made. */
  isPremultipliedAlpha(_is: boolean): void {}

  /** Lets the skin follow the language. */
  setI18nSpine(): this {
    this.localized = true;
    this.skeleton?.node.addComponent(i18nSpine);
    return this;
  }

  /** Shows data that has loaded already. Does nothing if this component or its skeleton was destroyed meanwhile. */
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

  /** Shows other data: `data`, or else the file at `path`. Works also after the skeleton's node was destroyed. */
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
