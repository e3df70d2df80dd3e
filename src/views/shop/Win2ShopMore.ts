import type { Pages } from '#common/forms/Pages';
import { WinBase } from '#common/windows/WinBase';
import { propsForSale } from './packs';
import { hasLooksForSale } from './ShopLooks';

/** Pages that are hidden while they have nothing for sale. */
const isOnSale: Readonly<Partial<Record<string, () => boolean>>> = {
  'Win1/Shop/ShopLooks': hasLooksForSale,
  'Win1/Shop/ShopProp': () => propsForSale().length > 0,
};

/** Sells what the shop has besides gold, diamonds and packs. */
export class Win2ShopMore extends WinBase {
  readonly pages!: Pages;

  override onLoad(): void {
    this.pages.fill(this.pages.tabs.filter(({ page = '' }) => isOnSale[page]?.() ?? true));
  }
}
