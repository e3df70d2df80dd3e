import { FuncCfg } from '#data/FuncCfg';
import type { CannonRow } from '#rules/Tables';

const fromShop = 'CfgHeadline1002';

/** What the shop wants for a cannon or a wing, as players of the language read it; "" for one that it doesn't sell. */
export function shopPrice({ GetType, ShopPrice }: CannonRow): string {
  if (GetType !== fromShop) return '';
  const goods = FuncCfg.findCfg('CfgQuickRecharge').find(({ Pay }) => Pay === ShopPrice * 10);
  return goods ? FuncCfg.getMePay(goods.ID) : `${ShopPrice}`;
}
