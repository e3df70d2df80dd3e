import { call, delay, fadeIn, fadeOut, moveTo, parallel, scaleTo, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';

/** How far the number rises while it fades. The button for automatic fire is above it. */
const rise = 14;
/** The number of letters that fit between the plate's middle and the screen's edge. Longer numbers are made smaller. */
const fits = 7;
/** Amounts that arrive within so many seconds are added up and shown as one. */
const together = 0.4;

/** The amount that the player has just won, above the name on the plate. The labels are used in turn. */
export class Gains extends Component {
  labels: Label[] = [];

  private next = 0;
  private amount = 0;
  private since = together;

  show(amount: number): void {
    const isMore = this.since < together;
    if (!isMore) {
      this.next++;
      this.since = 0;
    }
    const label = this.labels[this.next % this.labels.length];
    if (!label) return;
    this.amount = isMore ? this.amount + amount : amount;
    label.string = `+${this.amount}`;
    play(label.node, Math.min(1, fits / label.string.length));
  }

  override update(dt: number): void {
    this.since += dt;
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
      fadeIn(0.06),
      scaleTo(0.1, size),
      delay(0.3),
      parallel(moveTo(0.16, 0, rise), fadeOut(0.16)),
      call(() => {
        node.active = false;
      }),
    ),
  );
}
