import { Component } from '#engine/Component';
import { Widget } from '#engine/controls/Widget';
import { host } from '#engine/host/Host';
import { stage } from '#engine/Stage';
import { G } from '../../GameUtils/G';
import { LNotificationCenter } from '../../GameUtils/LNotificationCenter';

/** Keeps a node at the screen's left or right edge clear of what covers that edge. */
export class TransverseFit extends Component {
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

  override onEnable(): void {
    this.refreshFit();
  }

  override onDestroy(): void {
    LNotificationCenter.removeObserver(this, G.NotifyKey.ON_ORIENTATION_CHANGE);
  }

  refreshFit(): void {
    const { widget, left, right } = this;
    if (!widget) return;
    const { safeArea } = host;
    const unitsPerPixel = stage.height / stage.frame.height;
    if (this.leftFit && left !== null) widget.left = left + safeArea.left * unitsPerPixel;
    if (this.rightFit && right !== null) widget.right = right + safeArea.right * unitsPerPixel;
    widget.updateAlignment();
  }
}
