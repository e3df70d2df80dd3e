import type { Pack } from '#common/forms/PackCard';
import type { Rows } from '#common/forms/Rows';
import { PageBase } from '#common/page/PageBase';
import { isGoldDoubled } from '#rules/shop/mall';
import { mallPacks } from './packs';
import type { ShopTab } from './ShopWinScript';

/** Gold, or diamonds. The first gold is doubled. */
export class ShopMall extends PageBase {
  readonly packs!: Rows<Pack>;

  private type = 1;
  /** Null before the server has told it. */
  private isDoubled: boolean | null = null;

  setTab({ type }: ShopTab): void {
    this.type = type;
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
    if (this.isDoubled !== null || this.type !== 1) this.packs.fill(mallPacks(this.type, this.isDoubled ?? false));
  }
}
