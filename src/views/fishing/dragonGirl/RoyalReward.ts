import type { PropItemInfo } from '#cache/proto/schema';
import type { Roll } from '#common/forms/Roll';
import { done } from '#common/forms/reveal';
import type { CommProp } from '#common/items/CommProp';
import { delay, scaleTo, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { shortNumber } from '#GameUtils/numbers';

/** A reward of the royal chest: how much it is now, and the most that it can become. */
export class RoyalReward extends Component {
  readonly item!: CommProp;
  readonly curLabel!: Label;
  readonly aimLabel!: Label;
  /** Shows the number that has just been drawn. */
  readonly thtip!: Node;
  readonly drawn!: Roll;
  readonly glow!: Node;

  private count = 0;

  /** Must be called before the node is added to the scene. */
  show({ ID = 0, Counts = 0, Expire: best = 0 }: PropItemInfo): void {
    this.count = Counts;
    this.item.setData({ id: ID });
    this.curLabel.string = shortNumber(Counts);
    this.aimLabel.string = shortNumber(best);
  }

  /** Shows a newly drawn number. It replaces the old one if it is greater. */
  async replace(count: number): Promise<void> {
    const { thtip, drawn, glow, curLabel } = this;
    drawn.value = this.count;
    thtip.active = true;
    await drawn.roll(count, 0.5);
    await done(this.node, delay(1));
    thtip.active = false;
    glow.active = true;
    await done(this.node, delay(1));
    glow.active = false;
    if (count <= this.count) return;
    this.count = count;
    curLabel.string = shortNumber(count);
    curLabel.node.runAction(sequence(scaleTo(0.5, 1.2), scaleTo(0.5, 1)));
  }
}
