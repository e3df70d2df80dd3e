import { FuncCfg } from '#data/FuncCfg';
import type { CannonRow } from '#rules/Tables';

const fromShop = 'CfgHeadline1002';

/** The shop's price for a cannon or a wing, in the player's currency. Empty if the shop doesn't sell it. */
export function shopPrice({ GetType, ShopPrice }: CannonRow): string {
  if (GetType !== fromShop) return '';
  const goods = FuncCfg.findCfg('CfgQuickRecharge').find(({ Pay }) => Pay === ShopPrice * 10);
  return goods ? FuncCfg.getMePay(goods.ID) : `${ShopPrice}`;
}
