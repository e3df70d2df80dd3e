/*
 * Exchanges tiger tokens for wares and pays one reward for many points in a hunt. Purchases and
 * claims are kept here for each hunt, while the points are only read from the account, where other
 * code adds them. A reward that was earned but not claimed is mailed when the hunt ends.
 */
import { tigerWares as wares } from '#rules/activities/tigerHunt';
import { ItemId } from '#rules/ItemId';
import type { Someone } from '../../../accounts/Account';
import { held, spend } from '../../../accounts/award';
import { keptFor } from '../../../accounts/keptToday';
import { calendarOf } from '../../../calendar';
import type { Feature } from '../../../Feature';
import { type Gift, give, refuseOwned, tellDuration, tryClaim } from '../../../give';
import { pointsIn } from '../../../keptForRooms/rankPoints';
import { mailsLeftovers } from '../leftovers';

const day = 24 * 3600;
/** So many points in one hunt bring the reward. */
const POINTS = 20_000;
/**
 * A third number is a duration in seconds: the first gift lasts 3 * 86,400 = 259,200 seconds.
 */
const reward: readonly Gift[] = [
  [10225, 1, 3 * day],
  [ItemId.Gold, 1_000_000],
  [ItemId.WhiteTigerToken, 20],
];

/** What a player has done in the current hunt. */
const hunt = keptFor('tigerHunt', () => ({ bought: {} as Record<number, number>, claimed: [] as number[] }), 'tigerHunt');

const pointsOf = ({ account, clock }: Someone) => pointsIn(account, 'tiger', 'hunt', clock.now());
const runs = ({ clock }: Someone) => calendarOf(clock).current('tigerHunt') !== undefined;

mailsLeftovers('tigerHunt', (player) => {
  const { claimed } = hunt(player);
  // The points must be compared first, because `tryClaim` is told `true` and would note the claim
  // for players who haven't earned it.
  return pointsOf(player) >= POINTS && !tryClaim(claimed, POINTS, true) ? reward : [];
});

/** The hunt of the white tiger: its tokens can be exchanged, and many points bring a reward. */
export default {
  messages: {
    TigerKingConvertInfoResp: ({ account }) => ({
      Info: wares.map(({ cost, gift }, i) => ({
        ID: i + 1,
        PropID: ItemId.WhiteTigerToken,
        HaveCnt: held(account, ItemId.WhiteTigerToken),
        ExpendCnt: cost,
        Award: tellDuration([gift]).Info[0],
      })),
    }),
    TigerKingConvertReq(player, { ID = 0 }) {
      const ware = wares[ID - 1];
      const { bought } = hunt(player);
      // An unknown ware, a hunt that isn't running and a used-up limit all get the same answer.
      if (!ware || !runs(player) || (bought[ID] ?? 0) >= ware.times) return { ResCode: 'tooOften' };
      // Stands before `spend`, so that a refused ware costs no tokens.
      refuseOwned(player, ware.gift);
      if (!spend(player.account, { ID: ItemId.WhiteTigerToken, Counts: ware.cost })) return { ResCode: 'tooFew' };
      bought[ID] = (bought[ID] ?? 0) + 1;
      return { ResCode: 'done', AddAward: give(player, [ware.gift]).Info[0], ShowAward: tellDuration([ware.gift]).Info[0] };
    },
    TigerKingPartInfoResp: (player) => ({ cfgScore: POINTS, selfScore: pointsOf(player), Info: tellDuration(reward).Info }),
    TigerKingPartResp(player) {
      // The threshold itself is the id of the claim, so `claimed` holds 20,000 once the reward is
      // paid. If `POINTS` were changed during a hunt, players who have claimed could claim again.
      const refused = tryClaim(hunt(player).claimed, POINTS, runs(player) && pointsOf(player) >= POINTS);
      if (refused) return { ResCode: refused };
      return { ResCode: 'done', AddAward: give(player, reward).Info, ShowAward: tellDuration(reward).Info };
    },
  },
} satisfies Feature;
