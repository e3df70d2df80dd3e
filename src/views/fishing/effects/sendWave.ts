import { call, moveTo, removeSelf, sequence, sineInOut } from '#engine/actions/index';
import { Skeleton } from '#engine/animation/Skeleton';
import { assets } from '#engine/assets/Assets';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';

export const wavePath = 'res/action/boss/wave';

/** It crosses the screen in so many seconds, and begins and ends this far outside. */
const seconds = 2;
const outside = 260;
/** How far it looks into the sea while it swells, and its tail behind its front. */
const peeps = 380;
const tail = 1250;

/** A wave as high as the screen. It swells at the left for so many seconds, and runs to the right. */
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
