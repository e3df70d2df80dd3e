import type { Pack } from '#common/forms/PackCard';
import type { Rows } from '#common/forms/Rows';
import { WinBase } from '#common/windows/WinBase';
import { FuncCfg } from '#data/FuncCfg';
import { GameSceneData } from '#data/room/GameSceneData';
import { G } from '#GameUtils/G';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { prizeOf } from '#rules/offerPrize';
import type { OfferRow } from '#rules/Tables';

/** The two offers that a room sells once a day. What they bring belongs to the player's seat. */
export class Win2ExampleRecharge extends WinBase {
  readonly packs!: Rows<Pack>;
  private rechargeType: number | null = null;
  /** The goods that were ordered last, or 0. */
  private ordered = 0;

  /** Shows another family of offers instead of the room's own. */
  setRechargeInfo(family: number): void {
    this.rechargeType = family;
  }

  override onLoad(): void {
    this.fill();
    LNotificationCenter.addObserver(this, G.NotifyKey.ON_CRAB_BUFFER, this.fill);
    LNotificationCenter.addObserver(this, G.NotifyKey.ON_ERERY_FUDAI_RECHARGE_SUCCESS, this.addBought);
  }

  onOrdered({ goods }: Pack): void {
    this.ordered = goods;
  }

  /** Adds a paid offer to those that the seat has bought. The server may send them again only when the player comes back. */
  private addBought(): void {
    const chair = GameSceneData.getUserChairId();
    const bought = GameSceneData.getExampleRechargeType(chair);
    if (this.ordered && !bought.includes(this.ordered)) GameSceneData.setExampleRechargeType(chair, [...bought, this.ordered]);
  }

  private fill(): void {
    const bought = GameSceneData.getExampleRechargeType(GameSceneData.getUserChairId());
    const offers = FuncCfg.getPaymentCfg(this.rechargeType ?? GameSceneData.getPayMentType()).slice(0, 2);
    this.packs.fill(offers.map((offer) => ({ ...packOf(offer), limit: [bought.includes(offer.id) ? 1 : 0, 1] })));
  }
}

/** A pack of gold, items and a right that lasts until midnight. */
function packOf(offer: OfferRow): Pack {
  const prizes = prizeOf(offer);
  const rest = (GlobalTimer.getMidnight() - GlobalTimer.getServerTimer()) / 1000;
  const [right = 0] = prizes.find(([, count]) => count === 0) ?? [];
  const awards = prizes.map(([item, count]) => (item === right ? [item, 0, rest] : [item, count]));
  return { goods: offer.id, title: offer.gift_title_res, awards, note: FuncCfg.getItemDataByID(right)?.Description };
}
