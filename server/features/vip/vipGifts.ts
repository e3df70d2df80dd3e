/*
 * Tells players the state of the VIP packs and hands out the gifts of the VIP levels. Pack states
 * are worked out anew for each request from the purchases and the next pack in line, while claimed
 * gifts are kept in the account.
 */
import { ErrorCodeType } from '#proto/ErrorCodeType';
import { OfferFamily } from '#rules/OfferFamily';
import { prizeOf } from '#rules/offerPrize';
import { packStates } from '#rules/states';
import { kept } from '../../accounts/Account';
import { nextMonday } from '../../days';
import type { Feature } from '../../Feature';
import { claimOnce, give } from '../../give';
import { Refusal } from '../../Refusal';
import { table } from '../../tables';
import { boughtOf } from '../shop/families';
import { nextVipPack, vipPacks } from './vipPacks';

/** The VIP levels whose gift the player has claimed. */
const gifts = kept('vipGifts', () => ({ claimed: [] as number[] }));

const { locked, onSale, sold } = packStates;

/** Each VIP level has a gift, which can be claimed once, and a pack, which is sold once a week. */
export default {
  messages: {
    VipGiftBagInfoResp(player) {
      const bought = boughtOf(player, OfferFamily.Vip);
      const next = nextVipPack(player)?.id;
      // Bought packs are tested first, then the one next in line. With the first two bought, the
      // states run sold, sold, on sale, locked.
      const Info = vipPacks().map(({ id }) => ({ GoodsID: id, BuyState: bought.includes(id) ? sold : id === next ? onSale : locked }));
      return { Countdown: nextMonday(player.clock.now()) / 1000, Info };
    },
    VipGiftRecordResp: (player) => ({ Record: gifts(player.account).claimed }),
    VipGiftUpGainReq(player, { GiftVipLevel = 0 }) {
      const { account } = player;
      const level = table('CfgVipPower').find(({ vipLevel }) => vipLevel === GiftVipLevel);
      if (!level) throw new Refusal(ErrorCodeType.Retry);
      // This must come before the giving: it throws if the level is too low or its gift has been
      // claimed, so that no prize is paid.
      claimOnce(gifts(account).claimed, GiftVipLevel, account.profile.VipLevel >= GiftVipLevel, ErrorCodeType.Retry);
      const awards = give(player, prizeOf(level));
      return { CfgAward: awards, FinalAward: awards };
    },
  },
} satisfies Feature;
