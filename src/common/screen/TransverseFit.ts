import { Widget } from '#engine/controls/Widget';
import { G } from '#GameUtils/G';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { coveredSides } from './coveredSides';
import { FitsScreen } from './FitsScreen';

/** Keeps a node at the screen's left or right edge clear of what covers that edge. */
export class TransverseFit extends FitsScreen {
  static override readonly requires = [Widget];

  leftFit = false;
  rightFit = false;

  private widget: Widget | null = null;
  /** The distances for a screen whose edges are free. */
  private left: number | null = null;
  private right: number | null = null;

  override onLoad(): void {
    const widget = this.getComponent(Widget) as Widget;
    this.widget = widget;
    this.left = widget.left;
    this.right = widget.right;
    // Hidden ones follow, too.
    LNotificationCenter.addObserver(this, G.NotifyKey.ON_ORIENTATION_CHANGE, this.refreshFit);
  }

  override onDestroy(): void {
    LNotificationCenter.removeObserver(this, G.NotifyKey.ON_ORIENTATION_CHANGE);
  }

  protected fit(): void {
    this.refreshFit();
  }

  refreshFit(): void {
    const { widget, left, right } = this;
    if (!widget) return;
    const covered = coveredSides();
    if (this.leftFit && left !== null) widget.left = left + covered.left;
    if (this.rightFit && right !== null) widget.right = right + covered.right;
    widget.updateAlignment();
  }
}
