import type { Offer } from '#common/forms/BarterOffer';
import { alertTxt } from '#common/navigation/overlays';
import { BagData } from '#data/BagData';
import type { ResponseOf } from '#proto/messages';

/** Something that can be had in exchange for items that a hunted boss has dropped. */
export interface Ware extends Offer {
  readonly ware: number;
}

/** Converts the server's list. It also says how many items the player has left, which updates the bag. */
export function waresOf({ Info }: ResponseOf<'CannonAndWingConvertInfoResp'>): Ware[] {
  for (const { PropID, HaveCnt = 0 } of Info) if (PropID) BagData.setItemCnt(PropID, HaveCnt);
  return Info.map(({ ID = 0, PropID = 0, HaveCnt = 0, ExpendCnt = 0, Award }) => ({
    ware: ID,
    cost: [PropID, ExpendCnt],
    have: HaveCnt,
    awards: Award,
  }));
}

/** Whether the player has enough for an exchange. If not, says so. */
export function canPay({ cost, have }: Ware): boolean {
  const can = Number(have) >= Number(cost[1]);
  if (!can) alertTxt('tip_521');
  return can;
}

/** The award of an exchange. The server says until when it is valid; the message shows for how long. */
export const exchanged = ({ AddAward, ShowAward }: Pick<ResponseOf<'CannonAndWingConvertReq'>, 'AddAward' | 'ShowAward'>) =>
  AddAward ? { ...AddAward, ShowExpire: ShowAward?.Expire } : null;
