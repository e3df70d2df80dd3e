import { WinBase } from '#common/windows/WinBase';
import type { Point } from '#engine/Matrix';
import type { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { consoleLog } from '#GameUtils/consoleLog';

/** Distance between the hand's fingertip and its right end. */
const reach = 150;

/** Points at a control with a hand. Only a copy of the control can be tapped, which does what the control does. */
export class Win4Guide extends WinBase {
  override noaction = false;
  override isBlockInput = false;
  /** Holds the copy. */
  readonly parent!: Node;
  /** Covers the copy if a tap should call `callBack` instead of the control. */
  readonly btn!: Node;
  /** The circles behind the copy and the hand in front of it. Both are animated. */
  readonly circles!: Node;
  readonly hand!: Node;

  private callBack: (() => void) | null = null;
  private wordpos: Point = { x: 0, y: 0 };

  /**
   * Must be called before the overlay is shown. `wordpos` is the point of the scene at which the hand points, `offset` the copy's place
   * relative to it.
   */
  setWinInfo(wordpos: Point, copy: Node, offset: Point = { x: 0, y: 0 }, callBack: (() => void) | null = null): void {
    this.wordpos = wordpos;
    this.callBack = callBack;
    this.parent.addChild(copy);
    copy.position = offset;
    copy.angle = 0;
    for (const node of [this.btn, this.circles, this.hand]) node.setPosition(offset.x, offset.y);
    if (!callBack) return;
    this.btn.active = true;
    this.btn.setSize(copy.width * Math.abs(copy.scaleX), copy.height * Math.abs(copy.scaleY));
    this.btn.setAnchor(copy.anchorX, copy.anchorY);
  }

  override onEnable(): void {
    const { node, wordpos } = this;
    consoleLog('Win4Guide', wordpos);
    if (node.parent) node.position = node.parent.convertToNodeSpace(wordpos);
    // Near the right edge of the screen the hand is mirrored, so that it stays visible.
    if (wordpos.x + this.hand.x > stage.width - reach) this.hand.scaleX = -1;
  }

  onBtnClicked(): void {
    this.callBack?.();
    // The callback may have opened another window in place of this one.
    if (this.isValid) this.close();
  }
}
