import type { Offer } from '#common/forms/BarterOffer';
import { alertTxt } from '#common/navigation/overlays';
import { BagData } from '#data/BagData';
import type { ResponseOf } from '#proto/messages';

/** Something that a hunt's prey has dropped is exchanged for it. */
export interface Ware extends Offer {
  readonly ware: number;
}

/** What is left to pay with is news for the bag, too. */
export function waresOf({ Info }: ResponseOf<'CannonAndWingConvertInfoResp'>): Ware[] {
  for (const { PropID, HaveCnt = 0 } of Info) if (PropID) BagData.setItemCnt(PropID, HaveCnt);
  return Info.map(({ ID = 0, PropID = 0, HaveCnt = 0, ExpendCnt = 0, Award }) => ({
    ware: ID,
    cost: [PropID, ExpendCnt],
    have: HaveCnt,
    awards: Award,
  }));
}

/** Whoever has too little is told so. */
export function canPay({ cost, have }: Ware): boolean {
  const can = Number(have) >= Number(cost[1]);
  if (!can) alertTxt('tip_521');
  return can;
}

/** What an exchange has brought: given until a moment, and shown as a length. */
export const exchanged = ({ AddAward, ShowAward }: Pick<ResponseOf<'CannonAndWingConvertReq'>, 'AddAward' | 'ShowAward'>) =>
  AddAward ? { ...AddAward, ShowExpire: ShowAward?.Expire } : null;
