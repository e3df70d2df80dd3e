/*
 * Fills the list with the packs of the tab's type. Gold, type 1, waits until the server has told
 * whether the first purchase is still to come, while other types are shown at once.
 */
import type { Pack } from '#common/forms/PackCard';
import type { Rows } from '#common/forms/Rows';
import { PageBase } from '#common/page/PageBase';
import { isGoldDoubled } from '#rules/shop/mall';
import { mallPacks } from './packs';
import type { ShopTab } from './ShopWinScript';

/** Sells gold or diamonds. The first purchase of gold is doubled. */
export class ShopMall extends PageBase {
  readonly packs!: Rows<Pack>;

  private type = 1;
  /** Null until the server has answered. */
  private isDoubled: boolean | null = null;

  setTab({ type }: ShopTab): void {
    this.type = type;
    // Before loading, the type is just stored, and `onLoad` shows it later.
    if (this.life.loaded) this.show();
  }

  override onLoad(): void {
    this.asks('ShopItemList', ({ FirstRecharge }) => {
      this.isDoubled = isGoldDoubled(FirstRecharge);
      this.show();
    });
    this.show();
  }

  private show(): void {
    // For other types an unknown answer counts as not doubled.
    if (this.isDoubled !== null || this.type !== 1) this.packs.fill(mallPacks(this.type, this.isDoubled ?? false));
  }
}
