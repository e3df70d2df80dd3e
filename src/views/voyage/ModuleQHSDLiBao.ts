/*
 * Joins the voyage's offers from the payment table with the server's list of purchases, and fills
 * the cards anew with each reply.
 */
import type { Pack } from '#common/forms/PackCard';
import { packFrom } from '#common/forms/packFrom';
import type { Rows } from '#common/forms/Rows';
import { PageBase } from '#common/page/PageBase';
import { FuncCfg } from '#data/FuncCfg';
import { OfferFamily } from '#rules/OfferFamily';

/** Sells the voyage's packs, each once. Packs that are still for sale come first. */
export class ModuleQHSDLiBao extends PageBase {
  readonly list!: Rows<Pack>;

  override onLoad(): void {
    this.asks('CSQHLBInfos', ({ Infos }) => {
      // A pack that the server does not list counts as not bought.
      const boughtOf = (id: number) => Infos.find(({ GiftId }) => GiftId === id)?.IsBuy ?? 0;
      const packs = FuncCfg.getPaymentCfg(OfferFamily.Voyage).map((pack) => ({
        ...packFrom(pack),
        note: pack.gift_desc1,
        limit: [boughtOf(pack.id), 1] as const,
      }));
      // Sorting by the bought count puts 0 before 1, and packs with equal counts keep the table's
      // order. The array comes from map, so sorting it in place leaves the table's order alone.
      this.list.fill(packs.sort((a, b) => a.limit[0] - b.limit[0]));
    });
  }
}
