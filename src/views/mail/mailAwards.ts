import type { ResponseOf } from '../../../proto/messages';
import { summed } from '../../common/mgr/awards';
import type { AwardItem } from '../../GameUtils/AwardItem';

/** What fetched mails bring together, each with how long it lasts. */
export const mailAwards = ({ Attach, CfgAttach }: ResponseOf<'AttachMail'>): AwardItem[] =>
  summed(Attach.map((item, i) => ({ ...item, ShowExpire: CfgAttach[i]?.Expire })));
