import { type Action, backIn, backOut, call, type Easing, moveTo, scaleTo, sequence } from '#engine/actions/index';
import type { Node } from '#engine/Node';

// The moves of a story, each to be awaited. They end with their node.

/** Goes on when the node has done all the steps. */
export const done = (node: Node, ...steps: Action[]): Promise<void> =>
  new Promise((goOn) =>
    node.runAction(
      sequence(
        ...steps,
        call(() => goOn()),
      ),
    ),
  );

/** Springs up out of nothing, in its full size. */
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

/** How far below its place something comes from: out of the screen also for what is large and stands in its middle. */
const below = 640;

/** Comes up from below the screen. */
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

/** Goes on when the button is tapped. */
export const tapped = (button: Node): Promise<void> => new Promise((goOn) => button.events.on('click', () => goOn()));
