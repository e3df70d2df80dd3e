import type { BuyButton } from '#common/forms/BuyButton';
import type { ItemStrip } from '#common/forms/ItemStrip';
import { WinBase } from '#common/windows/WinBase';
import { CannonData } from '#data/CannonData';
import { FuncCfg } from '#data/FuncCfg';
import type { Skeleton } from '#engine/animation/Skeleton';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { shortNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import { OfferFamily } from '#rules/OfferFamily';
import { prizeOf } from '#rules/offerPrize';

/** Sells the two passes for the sea king's tasks. */
export class Win2seaLegendShop extends WinBase {
  /** What each pass brings at once: the name of the main item, and all other items. */
  readonly heads!: readonly Label[];
  readonly parents!: readonly ItemStrip[];
  readonly btns!: readonly BuyButton[];
  /** "owned" or "buy". */
  readonly states!: readonly Faces[];
  /** The cannon that comes with the second pass. */
  readonly paoPare!: Skeleton;

  initUI(owned: readonly boolean[]): void {
    for (const [i, pass] of FuncCfg.getPaymentCfg(OfferFamily.LegendPasses).entries()) {
      const [[item = 0, count = 0] = [], ...others] = prizeOf(pass);
      const [head, button, state] = [this.heads[i], this.btns[i], this.states[i]];
      const name = i18nMgr._getLabel((CannonData.getCfg(item) ?? FuncCfg.getItemDataByID(item))?.Name ?? '');
      if (head) head.string = count > 1 ? `${name} x${shortNumber(count)}` : name;
      this.parents[i]?.fill(others);
      if (button) button.goods = pass.id;
      if (state) state.shown = owned[i] ? 'owned' : 'buy';
    }
  }
}
