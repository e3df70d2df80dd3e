/*
 * Sets the pictures out in a ring around the start, then sends them off one after another to the
 * same end point, shrinking on the way. Each picture destroys itself on landing, and the last one
 * also resolves the promise.
 */
import { call, delay, easeIn, moveTo, parallel, scaleTo, sequence } from '#engine/actions/index';
import type { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import { imgItem } from '../res/items';

export interface FlyOptions {
  count?: number;
  seconds?: number;
  size?: number;
}

/** Lets copies of an item's picture fly from one node to another, above the page. Resolves when the last one has arrived. */
export function fly(
  page: Component,
  item: number,
  from: Node,
  to: Node,
  { count = 6, seconds = 0.55, size = 0.5 }: FlyOptions = {},
): Promise<void> {
  // The two nodes may have different parents, so both positions are converted to the page's own
  // space. They are read once: a node that moves later isn't followed.
  const place = (node: Node) => page.node.convertToNodeSpace(node.worldPosition);
  const [start, end] = [place(from), place(to)];
  return new Promise((arrived) => {
    for (let i = 0; i < count; i++) {
      const picture = imgItem(item);
      const turn = (i / count) * 2 * Math.PI;
      picture.scale = size;
      picture.setPosition(start.x + Math.cos(turn) * 24, start.y + Math.sin(turn) * 24);
      page.node.addChild(picture, 100);
      // The last picture has the longest delay, so it lands last: by default after 5 * 0.06 + 0.55
      // = 0.85 seconds. `count` must be at least 1, or nothing resolves the promise.
      const last = i === count - 1;
      const land = call(() => {
        picture.destroy();
        if (last) arrived();
      });
      const way = parallel(moveTo(seconds, end.x, end.y).easing(easeIn(2)), scaleTo(seconds, size * 0.7));
      picture.runAction(sequence(delay(i * 0.06), way, land));
    }
  });
}
