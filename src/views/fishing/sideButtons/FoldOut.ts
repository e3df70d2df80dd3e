import { Mgr } from '#common/Mgr';
import { RecodeData } from '#data/RecodeData';
import { call, scaleTo, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';

/** A button that shows and hides a row of others. */
export class FoldOut extends Component {
  row!: Node;
  arrow!: Node;
  /** The text that is shown if the row is empty. */
  emptyText = '';
  /** The number that a tap on the button sends to the statistics, or 0. */
  point = 0;
  /** The other rows at the same edge. They close if this row needs their space. */
  others: readonly FoldOut[] = [];
  isFold = true;
  onFolded = (_isFold: boolean): void => {};

  /** Whether the row has no visible buttons. */
  protected get isEmpty(): boolean {
    return !this.row.children.some(({ active }) => active);
  }

  doFoldClick(): void {
    if (this.isFold && this.isEmpty) {
      Mgr.alertTxt(this.emptyText);
      return;
    }
    if (this.isFold) this.unfold();
    else this.fold();
    if (this.point) RecodeData.sendRecodeById(this.point);
  }

  fold(): void {
    this.turn(true);
    this.withdraw(() => {
      this.row.active = false;
    });
  }

  unfold(): void {
    for (const other of this.others) if (other !== this && !other.isFold && this.covers(other)) other.fold();
    this.turn(false);
    this.row.active = true;
    this.emerge();
  }

  /** Shows the row with an animation. */
  protected emerge(): void {
    this.row.scale = 0;
    this.row.stopAllActions();
    this.row.runAction(sequence(scaleTo(0.2, 1.2), scaleTo(0.1, 1)));
  }

  protected withdraw(then: () => void): void {
    this.row.stopAllActions();
    this.row.runAction(sequence(scaleTo(0.2, 0), call(then)));
  }

  /** The height of the row. */
  protected get height(): number {
    return this.row.height;
  }

  /** Whether this row would overlap another one. */
  private covers(other: FoldOut): boolean {
    const apart = Math.abs(this.node.y + this.row.y - other.node.y - other.row.y);
    return apart < (this.height + other.height) / 2;
  }

  /** Turns the arrow, so that it points in the direction in which the row will move next. */
  private turn(isFold: boolean): void {
    if (isFold !== this.isFold) this.arrow.scaleX *= -1;
    this.isFold = isFold;
    this.onFolded(isFold);
  }
}
