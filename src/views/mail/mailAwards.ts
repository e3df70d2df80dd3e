import { withLengths } from '#common/items/awardItems';
import { summed } from '#common/items/awards';
import type { ResponseOf } from '#proto/messages';
import type { AwardItem } from '#rules/AwardItem';

/** What fetched mails bring together, each with how long it lasts. */
export const mailAwards = ({ Attach, CfgAttach }: ResponseOf<'AttachMail'>): AwardItem[] => summed(withLengths(Attach, CfgAttach));
