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

/** For each item that the shop sells: the page on which it is sold. */
const shopPages: Readonly<Partial<Record<number, number>>> = { [ItemId.Gold]: ShopType.gold, [ItemId.Diamonds]: ShopType.diamonds };

/**
 * A button that costs something the player has. It calls the page only if the player has enough. The server then takes the price, and its
 * answer tells what is left. Players who have too little are led to the shop, or told what is missing.
 */
export class PayButton extends Component {
  readonly words!: Cost;
  /** Called when the player can pay. */
  pay: ClickHandler[] = [];
  /** Returns whether something else is missing, and tells the player so. Then the shop isn't offered, because buying more wouldn't help. */
  lacks: (() => boolean) | null = null;
  /** Whether taps are ignored, because a story plays: it may just be showing what was paid for. */
  isResting = false;

  private price: ItemCount = [0, 0];

  get cost(): ItemCount {
    return this.price;
  }
  /** Prefabs may set it, too. */
  set cost(price: ItemCount) {
    this.price = price;
    if (this.life.loaded) this.words.show(price);
  }

  override onLoad(): void {
    this.words.show(this.price);
  }

  onTap(event: TouchEvent): void {
    if (!this.isResting && !this.lacks?.() && canPay(this.price)) callAll(this.pay, event);
  }
}

/** Returns whether the player has enough. If not, it leads them to where the item is sold, or tells them what is missing. */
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
