import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { offersFor } from '#rules/room/rights';
import { FuncCfg } from '../FuncCfg';
import { isByOrCPL } from './kinds';
import { type Chair, state } from './state';

/** The family of offers that this room sells. */
export function getPayMentType(): number {
  return offersFor(state.room);
}

/** The numbers of a family's two offers, and the sum of both. */
export function getPayMentIds(family: number): [first: number, second: number, both: number] {
  const [first = 0, second = 0] = FuncCfg.getPaymentCfg(family).map(({ id }) => id);
  return [first, second, first + second];
}

/** The offers of this room that a chair has bought. */
export function getExampleRechargeType(chair: Chair): number[] {
  return (isByOrCPL() && state.scene?.RechInfo[chair ?? -1]?.Type) || [];
}

/** The same as two numbers, with 0 for an offer that the chair hasn't bought, and the family of the offers. */
export function checkRechargeType(chair: Chair): [bought: [first: number, second: number], family: number] {
  const family = getPayMentType();
  const bought = getExampleRechargeType(chair);
  const [first, second] = getPayMentIds(family);
  const ifBought = (id: number) => (bought.includes(id) ? id : 0);
  return [[ifBought(first), ifBought(second)], family];
}

export function setExampleRechargeType(chair: Chair, bought: number[]): void {
  if (!state.scene || chair === null || chair === undefined) return;
  state.scene.RechInfo[chair] = { Type: bought };
  LNotificationCenter.postNotification(NotifyKey.ON_CRAB_BUFFER);
}
