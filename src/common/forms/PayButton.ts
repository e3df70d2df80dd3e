import { FuncCfg } from '#data/FuncCfg';
import { Component } from '#engine/Component';
import { type ClickHandler, callAll } from '#engine/controls/ClickHandler';
import type { TouchEvent } from '#engine/touch/TouchEvent';
import { i18nMgr } from '#i18n/i18nMgr';
import { ItemId } from '#rules/ItemId';
import { ShopType } from '../charges/ShopManager';
import { ownedOf } from '../items/purse';
import { showShop, showVouchers } from '../navigation/features';
import { alertTxt } from '../navigation/overlays';
import { Alert } from '../windows/Alert';
import type { Cost, ItemCount } from './Cost';

/** What the shop sells, and on which page. */
const shopPages: Readonly<Partial<Record<number, number>>> = { [ItemId.Gold]: ShopType.gold, [ItemId.Diamonds]: ShopType.diamonds };

/**
 * A button that costs something of what the player has. It calls the page only when there is enough; the server then takes
 * it, and its answer tells what is left. Whoever has too little is led to the shop, or told what is missing.
 */
export class PayButton extends Component {
  readonly words!: Cost;
  /** Called when the player can pay. */
  pay: ClickHandler[] = [];
  /** Whether something else is missing, which it tells. Then nobody is led to buy what would be of no use yet. */
  lacks: (() => boolean) | null = null;

  private price: ItemCount = [0, 0];

  get cost(): ItemCount {
    return this.price;
  }
  /** Also from the prefab. */
  set cost(price: ItemCount) {
    this.price = price;
    if (this.life.loaded) this.words.show(price);
  }

  override onLoad(): void {
    this.words.show(this.price);
  }

  onTap(event: TouchEvent): void {
    if (!this.lacks?.() && canPay(this.price)) callAll(this.pay, event);
  }
}

/** Whoever has too little is led to where it is sold, or told what is missing. */
export function canPay([id, count]: ItemCount): boolean {
  const has = ownedOf(id);
  if (has < count) offer(id, count - has);
  return has >= count;
}

function offer(id: number, lacking: number): void {
  const page = shopPages[id];
  const isSold = page !== undefined || id === ItemId.Vouchers;
  const lack = i18nMgr._getLabel(isSold ? 'ui_lack_buy' : 'ui_lack', [FuncCfg.getItemDataByID(id)?.Name ?? '']);
  if (!isSold) alertTxt(lack);
  else Alert.confirm(lack, () => (page ? showShop(page) : showVouchers(lacking)));
}
