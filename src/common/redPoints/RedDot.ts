import { Component } from '#engine/Component';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { RedDotManager } from './RedDotManager';

/** Shows its node as long as one of its numbers is switched on in `RedDotManager`. */
export class RedDot extends Component {
  static override readonly single = true;

  redDotList: number[] = [];

  override onEnable(): void {
    LNotificationCenter.addObserver(this, NotifyKey.REFRESH_RED_DOT, this.refresh);
    this.refresh();
  }

  override onDisable(): void {
    LNotificationCenter.removeObserver(this, NotifyKey.REFRESH_RED_DOT);
  }

  private refresh(): void {
    this.node.opacity = RedDotManager.instance.checkRedDot(...this.redDotList) ? 255 : 0;
  }
}
