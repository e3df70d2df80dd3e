import type { Rows } from '#common/forms/Rows';
import { PageBase } from '#common/page/PageBase';
import { FuncCfg } from '#data/FuncCfg';
import { VARIANTS } from '#rules/moon';
import { OfferFamily } from '#rules/OfferFamily';
import { prizeOf } from '#rules/offerPrize';
import { announceLevel } from './announceLevel';
import type { Tier } from './ZQLBItem';

/** Seconds after a purchase until a new level of the ceremony is announced. */
const seen = 3;

/** Sells packs that get better with the second purchase, and again with the third. */
export class ModuleHHYYZhongQiuLiBao extends PageBase {
  readonly packs!: Rows<Tier>;

  private readonly rows = FuncCfg.getPaymentCfg(OfferFamily.MidAutumn);
  private isFilled = false;

  override onLoad(): void {
    this.asks('MidAutumnGiftResp', ({ BuyTimes }) => {
      if (this.isFilled) this.scheduleOnce(announceLevel, seen);
      this.isFilled = true;
      this.packs.fill(
        BuyTimes.map((bought, tier): Tier => {
          const variants = this.rows.slice(tier * VARIANTS, (tier + 1) * VARIANTS);
          return {
            variants: variants.map((row) => ({ goods: row.id, awards: prizeOf(row) })),
            current: Math.min(bought, VARIANTS - 1),
          };
        }),
      );
    });
  }
}
