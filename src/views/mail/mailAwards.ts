import { withLengths } from '#common/items/awardItems';
import { summed } from '#common/items/awards';
import type { ResponseOf } from '#proto/messages';
import type { AwardItem } from '#rules/AwardItem';

/** The total of what the claimed mails bring, with how long each item lasts. */
export const mailAwards = ({ Attach, CfgAttach }: ResponseOf<'AttachMail'>): AwardItem[] => summed(withLengths(Attach, CfgAttach));
