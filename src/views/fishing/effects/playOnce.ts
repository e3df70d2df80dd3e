import { whenGone } from '#common/windows/whenGone';
import { Skeleton } from '#engine/animation/Skeleton';
import { assets } from '#engine/assets/Assets';
import type { Point } from '#engine/Matrix';
import { Node } from '#engine/Node';
import { i18nSpine } from '#i18n/i18nSpine';

/**
 * Plays an animation once and removes it. It plays at a point of the screen, or at the layer's own place if `place` is null. `done` is
 * called at the animation's event, or at its end if it has none. It is also called if the animation can't be loaded, but not if the layer
 * has been destroyed.
 */
export function playOnce(layer: Node, path: string, animation: string, place: Point | null, done: () => void = () => {}): void {
  let isDone = false;
  const finish = () => {
    if (isDone || !layer.isValid) return;
    isDone = true;
    done();
  };
  assets.load('skeleton', path, (_error, data) => {
    if (!layer.isValid) return;
    const node = data && new Node(animation);
    if (node) {
      if (place) node.position = layer.convertToNodeSpace(place);
      layer.addChild(node);
      const skeleton = node.addComponent(Skeleton);
      skeleton.cacheMode = 'shared';
      skeleton.data = data;
      node.addComponent(i18nSpine)._resetValue();
      skeleton.onEvent = finish;
      skeleton.onEnd = () => node.destroy();
      skeleton.setAnimation(0, animation);
    }
    whenGone(node, finish);
  });
}
