import { Mgr } from '#common/Mgr';
import { RecodeData } from '#data/RecodeData';
import { call, scaleTo, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';

/** A button that folds a row of others out of the screen's edge, and in again. */
export class FoldOut extends Component {
  row!: Node;
  arrow!: Node;
  /** Said in place of an empty row. */
  emptyText = '';
  /** The tracking point of its button, if it has one. */
  point = 0;
  /** Those beside it. */
  others: readonly FoldOut[] = [];
  isFold = true;
  onFolded = (_isFold: boolean): void => {};

  /** None of them is there. */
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

  /** The row pops up beside the button. */
  protected emerge(): void {
    this.row.scale = 0;
    this.row.stopAllActions();
    this.row.runAction(sequence(scaleTo(0.2, 1.2), scaleTo(0.1, 1)));
  }

  protected withdraw(then: () => void): void {
    this.row.stopAllActions();
    this.row.runAction(sequence(scaleTo(0.2, 0), call(then)));
  }

  /** How high the row is. */
  protected get height(): number {
    return this.row.height;
  }

  /** There is no room for both rows. */
  private covers(other: FoldOut): boolean {
    const apart = Math.abs(this.node.y + this.row.y - other.node.y - other.row.y);
    return apart < (this.height + other.height) / 2;
  }

  /** The arrow points to where the row goes next. */
  private turn(isFold: boolean): void {
    if (isFold !== this.isFold) this.arrow.scaleX *= -1;
    this.isFold = isFold;
    this.onFolded(isFold);
  }
}
