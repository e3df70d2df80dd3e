import { Skeleton } from '#engine/animation/Skeleton';
import { ModuleSpineAni } from './ModuleSpineAni';

/** Controls a skeleton that stands in a prefab: the one that was assigned to it, or else the one on its own node. */
export class CommSpineAni extends ModuleSpineAni {
  override get spine(): Skeleton {
    this.skeleton ??= this.getComponent(Skeleton) ?? this.node.addComponent(Skeleton);
    return this.skeleton;
  }
  override set spine(skeleton: Skeleton) {
    this.skeleton = skeleton;
  }

  override onLoad(): void {}

  /** From here on, `play` starts at once. */
  override start(): void {
    const { node, spine, waiting, offsetX, offsetY } = this;
    if (!spine.isValid) return;
    this.isLoaded = true;
    this.waiting = null;
    if (spine.node !== node) spine.node.setPosition(offsetX, offsetY);
    if (waiting !== null) this.play(waiting);
  }
}
