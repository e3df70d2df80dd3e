import { call, delay, fadeIn, fadeOut, moveTo, scaleTo, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';

/** How far into the sea a gain rises. */
const rise = 70;
/** So many letters fit between the plate's middle and the screen's edge. */
const fits = 7;

/** What the player has just won rises from the plate. Labels are used again. */
export class Gains extends Component {
  labels: Label[] = [];

  private next = 0;

  show(amount: number): void {
    const label = this.labels[this.next++ % this.labels.length];
    if (!label) return;
    label.string = `+${amount}`;
    play(label.node, Math.min(1, fits / label.string.length));
  }
}

function play(node: Node, size: number): void {
  node.stopAllActions();
  node.setPosition(0, 0);
  node.active = true;
  node.opacity = 0;
  node.scale = 1.3 * size;
  node.runAction(
    sequence(
      fadeIn(0.1),
      scaleTo(0.1, size),
      delay(0.05),
      moveTo(0.3, 0, rise),
      fadeOut(0.1),
      call(() => {
        node.active = false;
      }),
    ),
  );
}
