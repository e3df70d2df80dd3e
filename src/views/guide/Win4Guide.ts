import { WinBase } from '#common/windows/WinBase';
import type { Point } from '#engine/Matrix';
import type { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { consoleLog } from '#GameUtils/consoleLog';

/** How far the hand reaches to the right of its fingertip. */
const reach = 150;

/** Points a hand at one control. A copy of it is all that can be tapped, and does what the control does. */
export class Win4Guide extends WinBase {
  override noaction = false;
  override isBlockInput = false;
  /** Holds the copy. */
  readonly parent!: Node;
  /** Lies over the copy when the tap belongs to the opener. */
  readonly btn!: Node;
  /** What moves behind the copy, and over it. */
  readonly circles!: Node;
  readonly hand!: Node;

  private callBack: (() => void) | null = null;
  private wordpos: Point = { x: 0, y: 0 };

  /** For the opener, before the overlay is shown: where in the scene it points, and the copy at an offset from there. */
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
    // At the right edge the left hand points.
    if (wordpos.x + this.hand.x > stage.width - reach) this.hand.scaleX = -1;
  }

  onBtnClicked(): void {
    this.callBack?.();
    // It may have opened something in this one's place.
    if (this.isValid) this.close();
  }
}
