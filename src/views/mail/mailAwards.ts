import type { ResponseOf } from '../../../proto/messages';
import type { AwardItem } from '../../GameUtils/AwardItem';

/** What fetched mails bring, each with how long it lasts. */
export const mailAwards = ({ Attach, CfgAttach }: ResponseOf<'AttachMail'>): AwardItem[] =>
  Attach.map((item, i) => ({ ...item, ShowExpire: CfgAttach[i]?.Expire }));
