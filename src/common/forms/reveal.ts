import { type Action, backIn, backOut, call, type Easing, moveTo, scaleTo, sequence } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import type { Node } from '#engine/Node';

// Movements for stories. Each returns a promise to await, and ends with its node.

/** Resolves when the node has finished all the steps. */
export const done = (node: Node, ...steps: Action[]): Promise<void> =>
  new Promise((goOn) =>
    node.runAction(
      sequence(
        ...steps,
        call(() => goOn()),
      ),
    ),
  );

/** Shows a skeleton. Resolves when it has played this animation once. */
export const played = (skeleton: Skeleton, animation: string): Promise<void> =>
  new Promise((goOn) => {
    skeleton.node.active = true;
    skeleton.onEnd = () => goOn();
    skeleton.setAnimation(0, animation);
  });

/** Shows a node: it grows from nothing to its full size. */
export function appear(node: Node, seconds = 0.5): Promise<void> {
  const { scaleX, scaleY } = node;
  node.active = true;
  node.setScale(0.01, 0.01);
  return done(node, scaleTo(seconds, scaleX, scaleY).easing(backOut));
}

export async function vanish(node: Node, seconds = 0.4): Promise<void> {
  const { scaleX, scaleY } = node;
  await done(node, scaleTo(seconds, 0).easing(backIn));
  node.active = false;
  node.setScale(scaleX, scaleY);
}

/** How far below its place a node starts. That is outside the screen even for large nodes in its middle. */
const below = 640;

/** Shows a node: it comes up from below the screen. */
export function rise(node: Node, seconds = 0.5, easing: Easing = backOut): Promise<void> {
  const { x, y } = node;
  node.active = true;
  node.y = y - below;
  return done(node, moveTo(seconds, x, y).easing(easing));
}

export async function sink(node: Node, seconds = 0.5): Promise<void> {
  const { x, y } = node;
  await done(node, moveTo(seconds, x, y - below).easing(backIn));
  node.active = false;
  node.y = y;
}

/** Resolves when the button is tapped. */
export const tapped = (button: Node): Promise<void> => new Promise((goOn) => button.events.on('click', () => goOn()));
