import type { Pack } from '../../common/forms/PackCard';
import type { Rows } from '../../common/forms/Rows';
import { PageBase } from '../../common/page/PageBase';
import { FuncCfg } from '../../data/FuncCfg';
import { TIER_PACKS, VARIANTS } from '../../data/moon';
import { LNotificationCenter } from '../../GameUtils/LNotificationCenter';
import { NotifyKey } from '../../GameUtils/NotifyKey';

/** What each purchase of a tier is called. */
const purchases = ['game_1278', 'game_1279', 'game_1280'];
/** Seconds after which a new level of the ceremony is told. */
const seen = 3;

/** Packs that get better with the second purchase, and once more with the third. */
export class ModuleHHYYZhongQiuLiBao extends PageBase {
  readonly packs!: Rows<Pack>;

  private readonly rows = FuncCfg.getPaymentCfg(TIER_PACKS);
  private isFilled = false;

  override onLoad(): void {
    this.asks('MidAutumnGiftResp', ({ BuyTimes }) => {
      if (this.isFilled) this.scheduleOnce(this.tellLevel, seen);
      this.isFilled = true;
      this.packs.fill(
        BuyTimes.flatMap((bought, tier): Pack[] => {
          const variant = Math.min(bought, VARIANTS - 1);
          const row = this.rows[tier * VARIANTS + variant];
          if (!row) return [];
          const tag = variant > 0 ? 'game_1282' : undefined;
          return [
            { goods: row.id, title: row.gift_title_res, note: purchases[variant] ?? '', awards: row.prize as [number, number][], tag },
          ];
        }),
      );
    });
  }

  private readonly tellLevel = (): void => LNotificationCenter.postNotification(NotifyKey.zqtdCheckLvUp);
}
