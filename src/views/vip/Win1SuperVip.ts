import { WinBase } from '#common/windows/WinBase';
import type { VipCard } from './VipCard';

/** Sells the silver and the gold card, which pay every day. While a card is valid, the cannon can fire automatically. */
export class Win1SuperVip extends WinBase {
  readonly silver!: VipCard;
  readonly golden!: VipCard;

  override onLoad(): void {
    this.asks('GetGoldCardInfo', (reply) => this.golden.show(reply));
    this.asks('GetWeekCardInfo', (reply) => this.silver.show(reply));
  }
}
