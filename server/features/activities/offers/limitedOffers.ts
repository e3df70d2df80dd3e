/*
 * Puts the packs of one activity on sale and answers how many purchases of each are left. The
 * shop's limit and the count that is shown both come from `limitOf`, so they stay in step.
 */
import { ChargeKind } from '#rules/ChargeKind';
import type { Feature } from '../../../Feature';
import type { Gift } from '../../../give';
import { sellGoods } from '../../shop/goods';
import { timesBought } from '../../shop/limits';
import { stepsOf } from '../awards';

const NAME = 'limitedOffers';

const limitOf = (count: number) => ({ times: count, each: NAME }) as const;

sellGoods((id) => {
  const pack = stepsOf(NAME).find(({ TeHuiGoodsID }) => TeHuiGoodsID === id);
  return (
    pack && {
      items: pack.Award as readonly Gift[],
      kind: ChargeKind.LimitedOffers,
      limit: limitOf(pack.count ?? 1),
      name: pack.AwardName,
    }
  );
});

/** Packs that each player can buy only so many times. */
export default {
  messages: {
    // The answer names no goods, so its order has to stay that of the steps.
    ShiYiTeHuiInfoResp: (player) => ({
      Info: stepsOf(NAME).map(({ TeHuiGoodsID = 0, count = 1 }) => ({
        Times: Math.max(0, count - timesBought(player, TeHuiGoodsID, limitOf(count))),
      })),
    }),
  },
} satisfies Feature;
