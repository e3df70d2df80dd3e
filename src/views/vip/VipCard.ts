/*
 * Shows one card for sale, mixing fixed tables with the player's own state. At load the daily
 * strip is filled by card name, and the immediate award by the offer behind the buy button's
 * goods. The remaining days come in later through show, which the window calls with each server
 * reply.
 */
import type { BuyButton } from '#common/forms/BuyButton';
import type { ItemStrip } from '#common/forms/ItemStrip';
import { FuncCfg } from '#data/FuncCfg';
import { RecodeData } from '#data/RecodeData';
import { Component } from '#engine/Component';
import type { Label } from '#engine/text/Label';
import { fullNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import { ItemId } from '#rules/ItemId';
import { prizeCount, prizeOf } from '#rules/offerPrize';
import { dailyPay, type VipCardName } from '#rules/vipCards';

/** Sells a card. Shows what it brings at once and every day, and how long the player's card is still valid. */
export class VipCard extends Component {
  readonly gold!: Label;
  readonly awards!: ItemStrip;
  readonly daily!: ItemStrip;
  readonly days!: Label;
  readonly buy!: BuyButton;
  readonly card!: VipCardName;
  /** The tracking point of the button. */
  readonly point!: number;

  override onLoad(): void {
    this.daily.fill(dailyPay[this.card]);
    const offer = FuncCfg.getPaymentCfgById(this.buy.goods);
    // Without an offer for these goods the gold and the award strip stay unfilled, but the daily
    // strip is already done.
    if (!offer) return;
    this.gold.string = fullNumber(prizeCount(offer, ItemId.Gold));
    // Gold has its own label above, so it is left out here to avoid showing it twice.
    this.awards.fill(prizeOf(offer).filter(([id]) => id !== ItemId.Gold));
  }

  show({ LeftDays = 0 }: { LeftDays?: number }): void {
    const ribbon = this.days.node.parent;
    // A reply without LeftDays counts as 0 and hides the label's parent, and the label with it.
    if (ribbon) ribbon.active = LeftDays > 0;
    this.days.string = i18nMgr._getLabel('game_1594', [LeftDays]);
  }

  onOrdered(): void {
    RecodeData.sendRecodeById(this.point);
  }
}
