import { delay, fadeOut, removeSelf, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { Point } from '#engine/Matrix';
import type { Node } from '#engine/Node';
import { showPrefab } from './showPrefab';

/** Destroys its node after so many seconds. The node fades at the end. */
export class Fleeting extends Component {
  seconds = 1;

  override onLoad(): void {
    const fade = 0.4;
    this.node.runAction(sequence(delay(this.seconds - fade), fadeOut(fade), removeSelf()));
  }
}

/** Shows a prefab with a `Fleeting` at a point of the screen for so many seconds. */
export function showFor(seconds: number, layer: Node, path: string, place: Point): void {
  showPrefab(layer, path, place, (node) => {
    const fleeting = node?.getComponent(Fleeting);
    if (fleeting) fleeting.seconds = seconds;
  });
}
