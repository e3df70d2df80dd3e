import type { ResponseOf } from '../../../proto/messages';
import type { Offer } from '../../common/forms/BarterOffer';
import { alertTxt } from '../../common/mgr/overlays';

/** Something that a hunt's prey has dropped is exchanged for it. */
export interface Ware extends Offer {
  readonly ware: number;
}

export const waresOf = ({ Info }: ResponseOf<'CannonAndWingConvertInfoResp'>): Ware[] =>
  Info.map(({ ID = 0, PropID = 0, HaveCnt = 0, ExpendCnt = 0, Award }) => ({
    ware: ID,
    cost: [PropID, ExpendCnt],
    have: HaveCnt,
    awards: Award,
  }));

/** Whoever has too little is told so. */
export function canPay({ cost, have }: Ware): boolean {
  const can = Number(have) >= Number(cost[1]);
  if (!can) alertTxt('tip_521');
  return can;
}

/** What an exchange has brought: given until a moment, and shown as a length. */
export const exchanged = ({ AddAward, ShowAward }: Pick<ResponseOf<'CannonAndWingConvertReq'>, 'AddAward' | 'ShowAward'>) =>
  AddAward ? { ...AddAward, ShowExpire: ShowAward?.Expire } : null;
