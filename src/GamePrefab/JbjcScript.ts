import { cardBonus } from '#data/cardBonus';
import { Component } from '#engine/Component';
import type { Label } from '#engine/text/Label';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { shortNumber } from '#GameUtils/numbers';

/** The coin bonus on a buy button: what the player's bonus card adds to its gold. Goes with the last card. */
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

  /** The gold that is bought, and the part of it that is added. Type 0 shows the added gold, any other the percentage. */
  setJCInfo(amount: number, bonus: number, showType: number): void {
    this.baseNum = amount;
    this.showType = showType;
    if (this.label) this.label.string = showType === 0 ? `+${shortNumber(Math.round(amount * bonus))}` : `+${Math.round(100 * bonus)}%`;
  }

  /** The player's cards have changed. */
  onjbjc(): void {
    const bonus = cardBonus();
    if (bonus === 0) this.node.destroy();
    else this.setJCInfo(this.baseNum, bonus, this.showType);
  }
}
