import { call, moveTo, removeSelf, sequence, sineInOut } from '#engine/actions/index';
import { Skeleton } from '#engine/animation/Skeleton';
import { assets } from '#engine/assets/Assets';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';

export const wavePath = 'res/action/boss/wave';

/** Seconds in which the wave crosses the screen, and how far outside the screen it starts and ends. */
const seconds = 2;
const outside = 260;
/** How far the wave reaches into the screen while it swells, and how long its tail is. */
const peeps = 380;
const tail = 1250;

/**
 * Shows a wave as high as the screen. It swells at the left edge for `after` seconds, then runs to the right. `breaks` is called when it
 * starts to run.
 */
export function sendWave(layer: Node, after: number, breaks: () => void): void {
  assets.load('skeleton', wavePath, (_error, data) => {
    if (!data || !layer.isValid) return;
    const node = new Node('wave');
    const skeleton = node.addComponent(Skeleton);
    skeleton.data = data;
    skeleton.setAnimation(0, 'animation', true);
    const at = (x: number) => layer.convertToNodeSpace({ x, y: stage.height / 2 });
    const way = stage.width + 2 * outside;
    const { x: start, y } = at(-outside);
    node.setPosition(start, y);
    layer.addChild(node);
    node.runAction(
      sequence(
        moveTo(after * 0.6, start + peeps, y).easing(sineInOut),
        moveTo(after * 0.4, start, y).easing(sineInOut),
        call(breaks),
        moveTo((seconds * (way + tail)) / way, start + way + tail, y),
        removeSelf(),
      ),
    );
  });
}
