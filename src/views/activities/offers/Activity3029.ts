import type { Pack } from '#common/forms/PackCard';
import type { Pages, PageTab } from '#common/forms/Pages';
import { packFrom } from '#common/forms/packFrom';
import type { Rows } from '#common/forms/Rows';
import { FuncCfg } from '#data/FuncCfg';
import { OfferFamily } from '#rules/OfferFamily';
import { packStates } from '#rules/states';
import { ActivityPage } from '../ActivityPage';

/** `locked`: the previous pack has to be bought first. `sold`: the player has bought it. */
const { locked, sold } = packStates;

interface PriceTab extends PageTab {
  readonly price: number;
}

/** Sells three packs at each of four prices. Buying one unlocks the next, richer one. */
export class Activity3029 extends ActivityPage {
  readonly pages!: Pages;
  readonly list!: Rows<Pack>;

  private readonly packs = FuncCfg.getPaymentCfg(OfferFamily.YearCut);
  private states = new Map<number, number>();
  private price = 0;

  override onLoad(): void {
    this.asks('ActivitynewYearCutResp', ({ Info }) => {
      this.states = new Map(Info.map(({ GoodsID = 0, State = 0 }) => [GoodsID, State]));
      this.show();
    });
    const prices = [...new Map(this.packs.map(({ pay_money, id }) => [pay_money, id]))];
    this.pages.fill(prices.map(([price, id]): PriceTab => ({ text: FuncCfg.getMePay(id), price })));
  }

  onPrice({ price }: PriceTab): void {
    this.price = price;
    this.show();
  }

  private show(): void {
    const packs = this.packs.filter(({ pay_money }) => pay_money === this.price);
    this.list.fill(
      packs.map((pack): Pack => {
        const state = this.states.get(pack.id);
        return {
          ...packFrom(pack),
          was: FuncCfg.getMePay(Number(pack.gift_sel)),
          note: state === locked ? '购买上一档后解锁' : undefined,
          limit: [Number(state === sold), 1],
          // A pack that the server doesn't know has no button.
          locked: state === locked ? 'ui_shop_locked' : state === undefined ? '' : undefined,
        };
      }),
    );
  }
}
