import { cardBonus } from '#data/cardBonus';
import { Component } from '#engine/Component';
import type { Label } from '#engine/text/Label';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { shortNumber } from '#GameUtils/numbers';

/** Shows on a buy button how much gold the player's bonus card adds. It is removed when the player has no such card any more. */
export class JbjcScript extends Component {
  label: Label | null = null;

  private baseNum = 0;
  private showType = 0;

  override onLoad(): void {
    LNotificationCenter.addObserver(this, NotifyKey.ON_COIN_JBJC, this.onjbjc);
  }

  override onDestroy(): void {
    LNotificationCenter.removeObserver(this, NotifyKey.ON_COIN_JBJC);
  }

  /**
   * `amount` is the gold that is bought, and `bonus` the part of it that is added. With a `showType` of 0, the additional gold is shown,
   * otherwise the percentage.
   */
  setJCInfo(amount: number, bonus: number, showType: number): void {
    this.baseNum = amount;
    this.showType = showType;
    if (this.label) this.label.string = showType === 0 ? `+${shortNumber(Math.round(amount * bonus))}` : `+${Math.round(100 * bonus)}%`;
  }

  /** Called when the player's bonus cards have changed. */
  onjbjc(): void {
    const bonus = cardBonus();
    if (bonus === 0) this.node.destroy();
    else this.setJCInfo(this.baseNum, bonus, this.showType);
  }
}
