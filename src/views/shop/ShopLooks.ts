import { AppConfig } from '#cfg/AppConfig';
import type { BuyButton } from '#common/forms/BuyButton';
import { PageBase } from '#common/page/PageBase';
import { CannonData } from '#data/CannonData';
import { FuncCfg } from '#data/FuncCfg';
import type { Toggle } from '#engine/controls/Toggle';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { RichText } from '#engine/text/RichText';
import type { TouchEvent } from '#engine/touch/TouchEvent';
import type { Faces } from '#GamePrefab/Faces';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { say } from '#i18n/say';
import { getPayId } from '#rules/shop/payId';
import type { Tables } from '#rules/Tables';
import type { Wardrobe } from '../bag/Wardrobe';
import type { Wearable } from '../bag/wearables';
import { stonesNote } from './stonesNote';

type Goods = Tables['CfgShopInfo'][number];

/** A cannon or a wing, with its row in the shop's table. */
export interface LookForSale extends Wearable {
  readonly goods: Goods;
}

const [cannons, wings] = [4, 5];
const notSold = -1;
/** The channel that sells nothing above a certain price, and that price in yuan. */
const [thrifty, dearest] = [652, 648];

/** Sells cannons and wings. Some are also for sale for seven days. */
export class ShopLooks extends PageBase {
  readonly wardrobe!: Wardrobe;
  /** Shows how to get the chosen cannon or wing. */
  readonly way!: Faces;
  readonly buy!: BuyButton;
  readonly week!: Toggle;
  /** Shown instead of `week` for wings that are sold only for ever. */
  readonly ever!: Node;
  readonly stones!: RichText;
  readonly closed!: Label;

  private type = wings;
  private chosen: Goods | null = null;

  override onLoad(): void {
    this.wardrobe.onChosen = (item) => this.choose((item as LookForSale).goods);
    LNotificationCenter.addObserver(this, NotifyKey.ON_CURRENCY_RECHARGE_SUCCESS, this.fill);
    this.fill();
  }

  onTypeChosen(_event: TouchEvent, type: string): void {
    this.type = Number(type);
    this.fill();
  }

  onWeekChanged(): void {
    if (this.chosen) this.buy.goods = getPayId(this.chosen.ID, this.week.isChecked);
  }

  private fill(): void {
    const worn = CannonData.getCannonCfg(CannonData.getPaoId());
    this.wardrobe.fill(looksForSale(this.type), this.type === wings ? worn : CannonData.getWingCfg(CannonData.getWingId()));
  }

  private choose(goods: Goods): void {
    this.chosen = goods;
    const { Type, Price, Price2 = notSold, Title2 = '', add_prize_qh = 0 } = goods;
    const row = rowOf(goods);
    const hasForGood = CannonData.chkIsValid(row) && !row?.Expire;
    this.way.shown = Price === notSold ? 'closed' : hasForGood ? 'owned' : 'sale';
    say(this.closed, Title2);
    this.week.node.active = Price2 !== notSold;
    this.ever.active = Type === wings && Price2 === notSold;
    this.week.isChecked = false;
    this.stones.string = stonesNote(add_prize_qh);
    this.onWeekChanged();
  }
}

const rowOf = ({ Type, FirstGet: [item] }: Goods) => (Type === wings ? CannonData.getWingCfg(item) : CannonData.getCannonCfg(item));

/** The cannons or wings for sale, in the order of the table. */
function looksForSale(type: number): LookForSale[] {
  const isThrifty = AppConfig.release.APP_CHANEL === thrifty;
  return FuncCfg.findCfg('CfgShopInfo').flatMap((goods) => {
    const { Type, Show, OS = 0, Price = 0 } = goods;
    const isHere = Type === type && Show === 1 && (OS === 0 || OS === (isThrifty ? 2 : 1)) && !(isThrifty && Price > dearest);
    const row = isHere && rowOf(goods);
    return row ? [{ row, goods, isWorn: false, isChosen: false }] : [];
  });
}

export const hasLooksForSale = (): boolean => [cannons, wings].some((type) => looksForSale(type).length > 0);
