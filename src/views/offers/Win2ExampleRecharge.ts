import { WinBase } from '../../common/windows/WinBase';
import { FuncCfg } from '../../data/FuncCfg';
import { GameSceneData } from '../../data/room/GameSceneData';
import { G } from '../../GameUtils/G';
import { LNotificationCenter } from '../../GameUtils/LNotificationCenter';
import type { OfferCard } from './OfferCard';

/** The two offers that a room sells once a day. What they bring stays with the seat. */
export class Win2ExampleRecharge extends WinBase {
  readonly cards!: OfferCard[];
  private rechargeType: number | null = null;

  /** Another family of offers than the room's. */
  setRechargeInfo(family: number): void {
    this.rechargeType = family;
  }

  override onLoad(): void {
    this.fill();
    // The server tells the seat's rights anew after each purchase.
    LNotificationCenter.addObserver(this, G.NotifyKey.ON_CRAB_BUFFER, this.fill);
  }

  private fill(): void {
    const bought = GameSceneData.getExampleRechargeType(GameSceneData.getUserChairId());
    for (const [i, offer] of FuncCfg.getPaymentCfg(this.rechargeType ?? GameSceneData.getPayMentType())
      .slice(0, 2)
      .entries()) {
      this.cards[i]?.show(offer, bought.includes(offer.id));
    }
  }
}
