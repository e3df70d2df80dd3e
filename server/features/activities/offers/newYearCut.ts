/*
 * Sells packs in rows of equal price, where each purchase opens the next pack of its row. What was
 * bought is read from the shop's counts, and nothing is stored here. `stateOf` serves both the
 * sale and the page, so a pack that is shown as locked is also closed to buyers.
 */
import { ChargeKind } from '#rules/ChargeKind';
import { OfferFamily } from '#rules/OfferFamily';
import { packStates } from '#rules/states';
import type { Someone } from '../../../accounts/Account';
import type { Feature } from '../../../Feature';
import { table } from '../../../tables';
import { sellGoods } from '../../shop/goods';
import { timesBought } from '../../shop/limits';

const limit = { times: 1, each: 'newYearCut' } as const;
const { locked, onSale, sold } = packStates;

const packs = () => table('CfgPreferential').filter(({ type }) => type === OfferFamily.YearCut);

/** Packs at the same price can only be bought one after the other. */
function stateOf(player: Someone, id: number): number {
  const price = packs().find((pack) => pack.id === id)?.pay_money;
  const row = packs().filter(({ pay_money }) => pay_money === price);
  // The table's order decides which pack is next. With the first of three bought, the states are
  // sold, onSale, locked; with all bought, `next` is undefined and each is sold.
  const next = row.find((pack) => timesBought(player, pack.id, limit) === 0);
  if (next?.id === id) return onSale;
  return timesBought(player, id, limit) > 0 ? sold : locked;
}

sellGoods((id, buyer) => {
  const pack = packs().find((one) => one.id === id);
  if (!pack) return undefined;
  const items = pack.prize.map(([item, count]) => [item, Number(count)] as const);
  return { items, kind: ChargeKind.YearCut, limit, isClosed: stateOf(buyer, id) !== onSale };
});

/** Three packs at each of four prices. Each is richer than the one before it. */
export default {
  messages: {
    ActivitynewYearCutResp: (player) => ({ Info: packs().map(({ id }) => ({ GoodsID: id, State: stateOf(player, id) })) }),
  },
} satisfies Feature;
