import type { Label } from '#engine/text/Label';
import type { Claim } from '../../common/forms/ClaimRow';
import type { Pack } from '../../common/forms/PackCard';
import type { Rows } from '../../common/forms/Rows';
import { PageBase } from '../../common/page/PageBase';
import { rebates } from '../../data/carnival';
import { FuncCfg } from '../../data/FuncCfg';
import { StepPaymentData } from '../../data/StepPaymentData';
import { fullNumber } from '../../GameUtils/func/numbers';
import { G } from '../../GameUtils/G';
import { i18nMgr } from '../../i18n/i18nMgr';
import type { Rebate } from './LcflItemInfo';

/** How an award stands, and a pack, from 1. */
const claims = ['go', 'go', 'claim', 'done'] as const;
const [locked, , bought] = [1, 2, 3];

/** What the day's recharges bring: an award for nothing, and a pack at a discount. */
export class LCFLInfo extends PageBase {
  readonly amount!: Label;
  readonly tiers!: Rows<Rebate>;

  override onLoad(): void {
    this.asks('QiXiDailyRechargeResp', ({ Amount = 0, Info }) => {
      this.amount.string = fullNumber(Amount);
      this.tiers.fill(
        rebates.map(({ goods, discount, free }, i): Rebate => {
          const { Amount: need = 0, ReceivedState = 1, BuyState = locked } = Info[i] ?? {};
          const claim: Claim = {
            text: 'game_1042',
            have: Math.min(need, Amount),
            need,
            awards: free,
            state: claims[ReceivedState] ?? 'go',
          };
          const pack: Pack = {
            goods,
            awards: FuncCfg.getPaymentCfgById(goods)?.prize as [number, number][],
            was: priceBefore(goods, discount),
            seal: sayDiscount(discount),
            limit: [BuyState === bought ? 1 : 0, 1],
            locked: BuyState === locked ? 'ui_shop_locked' : undefined,
          };
          return { goods, claim, pack };
        }),
      );
    });
    this.earns('QiXiDailyReceiveReq', ({ CfgProp }) => CfgProp, { refusals: { 1: 'tip_13' } });
  }

  onClaim({ goods }: Rebate): void {
    this.sends('QiXiDailyReceiveReq', { ID: goods });
  }

  onGo(): void {
    StepPaymentData.initTopupQuene(G.TopupQueneType.GetGold);
    StepPaymentData.onCompeleteTopup();
  }
}

/** Chinese tells what is still to be paid, in tenths; others what is taken off. */
function sayDiscount(tenths: number): string {
  const isChinese = i18nMgr.getLanguage().startsWith('zh');
  return isChinese ? `${tenths}${i18nMgr._getLabel('game_1040')}` : `-${100 - 10 * tenths}%`;
}

/** As prices are written: whole, or just below a whole one. */
function priceBefore(goods: number, tenths: number): string {
  return FuncCfg.getMePay(goods).replace(/[\d.]+/, (price) => {
    const before = Math.ceil((Number(price) * 10) / tenths);
    return price.includes('.') ? (before - 0.01).toFixed(2) : `${before}`;
  });
}
