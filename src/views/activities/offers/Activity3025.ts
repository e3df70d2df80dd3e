import type { Pack } from '#common/forms/PackCard';
import type { Rows } from '#common/forms/Rows';
import { PageBase } from '#common/page/PageBase';
import { FuncCfg } from '#data/FuncCfg';
import { ItemId } from '#rules/ItemId';
import { OfferFamily } from '#rules/OfferFamily';
import { prizeCount, prizeOf } from '#rules/offerPrize';

/** Number of pictures of heaps, from the smallest to the largest. */
const heaps = 7;

/** Sells treasure packs: heaps of gold, each with some other items. */
export class Activity3025 extends PageBase {
  readonly list!: Rows<Pack>;

  override onLoad(): void {
    this.list.fill(
      FuncCfg.getPaymentCfg(OfferFamily.Treasures).map(
        (pack, i): Pack => ({
          goods: pack.id,
          title: pack.gift_title_res,
          heap: [`res/ui/goods/gold_${Math.min(heaps, i + 1)}`, ItemId.Gold, prizeCount(pack, ItemId.Gold)],
          awards: prizeOf(pack).filter(([item]) => item !== ItemId.Gold),
        }),
      ),
    );
  }
}
