/*
 * Fills one row for each rebate tier, with a free award beside a discounted pack, and fills them
 * all again whenever QiXiDailyRechargeResp answers. Tiers and server entries are matched by index
 * alone, so `rebates` and `Info` must keep the same order. A claim sends the tier's goods id,
 * while onGo opens the payment flow.
 */
import { priceBefore, sayDiscount } from '#common/charges/discounts';
import type { Pack } from '#common/forms/PackCard';
import type { Rows } from '#common/forms/Rows';
import { PageBase } from '#common/page/PageBase';
import { FuncCfg } from '#data/FuncCfg';
import { StepPaymentData } from '#data/StepPaymentData';
import { moneyText, paidOf } from '#data/sums';
import type { Label } from '#engine/text/Label';
import { G } from '#GameUtils/G';
import { rebates } from '#rules/carnival';
import { prizeOf } from '#rules/offerPrize';
import { rebateStates } from '#rules/states';
import type { FreeAward, Rebate } from './LcflItemInfo';

const { ahead, claimable, claimed } = rebateStates;

/** The carnival's rebate: for the day's recharges there are free awards, and packs at a discount. */
export class LCFLInfo extends PageBase {
  readonly amount!: Label;
  readonly tiers!: Rows<Rebate>;

  override onLoad(): void {
    this.asks('QiXiDailyRechargeResp', ({ Amount = 0, Info }) => {
      this.amount.string = moneyText(Amount);
      this.tiers.fill(
        rebates.map(({ goods, discount, free }, i): Rebate => {
          // A tier without a server entry gets a need of 0 and counts as ahead, so its award can't
          // be claimed and its pack is locked.
          const { Amount: need = 0, ReceivedState = ahead, BuyState = ahead } = Info[i] ?? {};
          // The paid amount is capped at the need: an Amount of 80 against a need of 50 is passed
          // on as 50 of 50.
          const claim: FreeAward = {
            goods,
            text: 'game_1042',
            ...paidOf(Math.min(Amount, need), need),
            awards: free,
            state: ReceivedState === claimed ? 'done' : ReceivedState === claimable ? 'claim' : 'go',
          };
          const offer = FuncCfg.getPaymentCfgById(goods);
          // Only the ahead state locks the pack. A bought one stays unlocked, but its limit reads
          // 1 of 1.
          const pack: Pack = {
            goods,
            awards: offer && prizeOf(offer),
            was: priceBefore(goods, discount),
            seal: sayDiscount(discount),
            limit: [BuyState === claimed ? 1 : 0, 1],
            locked: BuyState === ahead ? 'ui_shop_locked' : undefined,
          };
          return { claim, pack };
        }),
      );
    });
    this.earns('QiXiDailyReceiveReq', ({ CfgProp }) => CfgProp, { refusals: 'tip_13' });
  }

  onClaim({ goods }: FreeAward): void {
    this.sends('QiXiDailyReceiveReq', { ID: goods });
  }

  onGo(): void {
    StepPaymentData.openFor(G.TopupQueneType.GetGold);
  }
}
