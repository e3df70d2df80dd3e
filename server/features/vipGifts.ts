/*
 * Answers two messages about the gifts for VIP levels: one lists the levels already claimed, the
 * other checks a claim, records it and pays it. Both work on the same list, which is kept with the
 * account.
 */
import { ErrorCodeType } from '../../proto/ErrorCodeType';
import { prizeOf } from '../../src/data/offerPrize';
import { kept } from '../accounts/Account';
import type { Feature } from '../Feature';
import { give } from '../give';
import { Refusal } from '../Refusal';
import { table } from '../tables';

/** The VIP levels whose gift the player has taken. */
const gifts = kept('vipGifts', () => ({ claimed: [] as number[] }));

/** A gift for each VIP level, once. */
export default {
  messages: {
    VipGiftRecordResp: (player) => player.send('VipGiftRecordResp', { Record: gifts(player.account).claimed }),
    VipGiftUpGainReq(player, { GiftVipLevel = 0 }) {
      const { account } = player;
      const { claimed } = gifts(account);
      const level = table('CfgVipPower').find(({ vipLevel }) => vipLevel === GiftVipLevel);
      // Throwing before the push leaves no trace of a refused claim, so a level that is too high
      // now can still be claimed later.
      if (!level || account.profile.VipLevel < GiftVipLevel || claimed.includes(GiftVipLevel)) throw new Refusal(ErrorCodeType.Retry);
      claimed.push(GiftVipLevel);
      const awards = give(player, prizeOf(level));
      player.send('VipGiftUpGainReq', { CfgAward: awards, FinalAward: awards });
    },
  },
} satisfies Feature;
