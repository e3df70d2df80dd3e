import { FuncCfg } from '#data/FuncCfg';
import { GameSceneData } from '#data/room/GameSceneData';
import type { Chair } from '#data/room/state';
import { freeBy } from '#rules/room/rights';
import type { OfferRow } from '#rules/Tables';

/** Of two offers only the better blessing and protection count. */
const outdone = [10158, 10168, 10170, 10184, 10189, 10197, 10199, 10505, 10503];

/** What a chair has bought for this room: items that work by being there. */
export function buffsOf(chair: Chair): number[] {
  const [[first, second], family] = GameSceneData.checkRechargeType(chair);
  const [one, two] = FuncCfg.getPaymentCfg(family);
  const fromOne = first ? statusItems(one) : [];
  const fromTwo = second ? statusItems(two) : [];
  const offers = second ? [...fromTwo, ...fromOne.filter((item) => !outdone.includes(item))] : fromOne;
  return [...offers, ...GameSceneData.getExampleExchangeBuff(chair), ...GameSceneData.getLiBaoBuffInfo(chair)];
}

/** An item of the bar costs the player nothing here. */
export function isFree(item: number): boolean {
  return buffsOf(GameSceneData.getUserChairId()).some((right) => freeBy[item]?.includes(right));
}

/** Those of an offer's items that aren't counted. */
function statusItems(offer: OfferRow | undefined): number[] {
  return (offer?.prize ?? []).filter(([, count]) => count === 0).map(([item]) => item);
}
