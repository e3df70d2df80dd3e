import { Widget } from '#engine/controls/Widget';
import { G } from '#GameUtils/G';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { coveredSides } from './coveredSides';
import { FitsScreen } from './FitsScreen';

/** Keeps a node at the left, right or lower edge of the screen away from whatever covers that edge. */
export class TransverseFit extends FitsScreen {
  static override readonly requires = [Widget];

  leftFit = false;
  rightFit = false;

  private widget: Widget | null = null;
  /** The node's distances from the edges when nothing covers them. */
  private left: number | null = null;
  private right: number | null = null;
  private bottom: number | null = null;

  override onLoad(): void {
    const widget = this.getComponent(Widget) as Widget;
    this.widget = widget;
    this.left = widget.left;
    this.right = widget.right;
    this.bottom = widget.bottom;
    // The observer stays while the node is hidden, so that hidden nodes move, too.
    LNotificationCenter.addObserver(this, G.NotifyKey.ON_ORIENTATION_CHANGE, this.refreshFit);
  }

  override onDestroy(): void {
    LNotificationCenter.removeObserver(this, G.NotifyKey.ON_ORIENTATION_CHANGE);
  }

  protected fit(): void {
    this.refreshFit();
  }

  refreshFit(): void {
    const { widget, left, right, bottom } = this;
    if (!widget) return;
    const covered = coveredSides();
    if (this.leftFit && left !== null) widget.left = left + covered.left;
    if (this.rightFit && right !== null) widget.right = right + covered.right;
    // The line for leaving the game is thin, so nodes needn't keep their distance from it.
    if (bottom !== null) widget.bottom = Math.max(bottom, covered.bottom);
    widget.updateAlignment();
  }
}
