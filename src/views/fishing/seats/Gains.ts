import { call, delay, fadeIn, fadeOut, moveTo, parallel, scaleTo, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';

/** How far it rises as it goes: above it lies the button for automatic fire. */
const rise = 14;
/** So many letters fit between the plate's middle and the screen's edge. */
const fits = 7;
/** Seconds in which what arrives is one gain. */
const together = 0.4;

/** What the player has just won, over the name on the plate. Labels are used again. */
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
