/*
 * Works out the state of each fund's steps from three sources: the table of funds, the player's
 * purchases and the steps already claimed. Only the claimed steps are stored here, so a greater
 * cannon unlocks steps without any update. Telling the funds and claiming a step both rely on the
 * same calculation.
 */
import { ErrorCodeType } from '#proto/ErrorCodeType';
import type { Draft, ResponseOf } from '#proto/messages';
import { StepState } from '#rules/offers/growthFunds';
import { type Account, kept } from '../../accounts/Account';
import type { Feature } from '../../Feature';
import { claimOnce, give, tellDuration } from '../../give';
import type { Player } from '../../Player';
import { Refusal } from '../../Refusal';
import { table } from '../../tables';
import { purchases } from '../shop/purchases';

const { claimable, locked, claimed } = StepState;

/** The claimed steps of each fund, by its goods. */
const funds = kept('growthFunds', () => ({ claimed: {} as Record<number, number[]> }));

/** Funds that pay more as the player's cannon grows. The first step is paid by the purchase itself. */
export default {
  messages: {
    GrowthfundInfoResp: (player) => ({ Info: fundsOf(player.account) }),
    GrowthfundAwardReq: (player, request) => claim(player, request),
  },
} satisfies Feature;

/** The funds that still have something for the player. */
function fundsOf(account: Account) {
  // Funds that weren't bought stay in the list, as their steps are locked and not claimed. A fund
  // disappears once its last step is claimed.
  return table('CfgGrowthfund')
    .map(({ ID }) => ({ GoodsID: ID, Status: statesOf(account, ID) }))
    .filter(({ Status }) => Status.some((state) => state !== claimed));
}

function statesOf(account: Account, goods: number): number[] {
  const steps = table('CfgGrowthfund').find(({ ID }) => ID === goods)?.Award.AwardInfo ?? [];
  const isBought = purchases(account).FirstRecharge.includes(goods);
  const taken = funds(account).claimed[goods] ?? [];
  return steps.map(({ ID, GetCannon }, place) => {
    if (!isBought) return locked;
    // The first step counts as claimed from the purchase on, so it can't be paid a second time by
    // a request.
    if (place === 0 || taken.includes(ID)) return claimed;
    return account.profile.Cannon >= GetCannon ? claimable : locked;
  });
}

function claim(player: Player, { GoodsID = 0, AwardIndex = 0 }): Draft<ResponseOf<'GrowthfundAwardReq'>> {
  const { account } = player;
  const step = table('CfgGrowthfund')
    .find(({ ID }) => ID === GoodsID)
    ?.Award.AwardInfo.find(({ ID }) => ID === AwardIndex);
  if (!step) throw new Refusal(ErrorCodeType.Retry);
  const mine = funds(account).claimed;
  // The list must belong to the account before claimOnce gets it, or the claim would be forgotten
  // and could be repeated.
  mine[GoodsID] ??= [];
  // States are found by position and steps by ID, so the IDs in the table must run from 1 without
  // gaps: step 4 reads the fourth state.
  claimOnce(mine[GoodsID], AwardIndex, statesOf(account, GoodsID)[AwardIndex - 1] === claimable, ErrorCodeType.Retry);
  return { AwardIndex, Award: give(player, step.Award), CfgAward: tellDuration(step.Award) };
}
