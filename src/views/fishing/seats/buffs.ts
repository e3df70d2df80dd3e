import { FuncCfg } from '#data/FuncCfg';
import { GameSceneData } from '#data/room/GameSceneData';
import type { Chair } from '#data/room/state';
import { freeBy } from '#rules/room/rights';
import type { OfferRow } from '#rules/Tables';

/** Weaker blessings and protections. If a chair has bought both offers, they are left out in favour of the better ones. */
const outdone = [10158, 10168, 10170, 10184, 10189, 10197, 10199, 10505, 10503];

/** The items that a chair has bought for this room. They work as long as the player has them, without being used. */
export function buffsOf(chair: Chair): number[] {
  const [[first, second], family] = GameSceneData.checkRechargeType(chair);
  const [one, two] = FuncCfg.getPaymentCfg(family);
  const fromOne = first ? statusItems(one) : [];
  const fromTwo = second ? statusItems(two) : [];
  const offers = second ? [...fromTwo, ...fromOne.filter((item) => !outdone.includes(item))] : fromOne;
  return [...offers, ...GameSceneData.getExampleExchangeBuff(chair), ...GameSceneData.getLiBaoBuffInfo(chair)];
}

/** Whether an item of the item bar is free for the player, because of something that was bought for this room. */
export function isFree(item: number): boolean {
  return buffsOf(GameSceneData.getUserChairId()).some((right) => freeBy[item]?.includes(right));
}

/** The items of an offer whose count is 0, which means that they can't be used up. */
function statusItems(offer: OfferRow | undefined): number[] {
  return (offer?.prize ?? []).filter(([, count]) => count === 0).map(([item]) => item);
}
