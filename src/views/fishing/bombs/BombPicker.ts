import { setSpriteFrame } from '#common/res/loading';
import { Res } from '#common/res/Res';
import { call, fadeOut, parallel, scaleTo, sequence } from '#engine/actions/index';
import type { Sprite } from '#engine/draw/Sprite';
import type { Point } from '#engine/Matrix';
import type { Node } from '#engine/Node';
import { CountPicker } from './CountPicker';

const fades = 0.3;

/** Chooses how many bomb heads of the chosen kind are thrown at once. */
export class BombPicker extends CountPicker {
  icon!: Sprite;
  /** Buttons with common numbers. */
  btns!: Node;

  /** Opens the picker. `at` is a point in the coordinates of the node's parent. */
  open(item: number, count: number, at: Point): void {
    const { node } = this;
    this.totalCount = count;
    node.stopAllActions();
    Object.assign(node, { active: true, opacity: 255, scale: 1, position: at });
    setSpriteFrame(this.icon, Res.imgItemPath(item));
    this.choose(1);
  }

  close(): void {
    const { node } = this;
    if (node.active)
      node.runAction(
        sequence(
          parallel(scaleTo(fades, 0.1), fadeOut(fades)),
          call(() => {
            node.active = false;
          }),
        ),
      );
  }

  onBtnNumClicked(_event: unknown, count: string): void {
    this.choose(Math.min(Number(count), this.totalCount));
  }

  onNumber(): void {
    this.btns.active = !this.btns.active;
  }

  protected override choose(count: number): void {
    super.choose(count);
    this.btns.active = false;
  }
}
