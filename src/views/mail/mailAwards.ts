import { withLengths } from '#common/items/awardItems';
import { summed } from '#common/items/awards';
import type { ResponseOf } from '#proto/messages';
import type { AwardItem } from '#rules/AwardItem';

/** The total of what the claimed mails bring, with how long each item lasts. */
export const mailAwards = ({ Attach, CfgAttach }: ResponseOf<'AttachMail'>): AwardItem[] => summed(withLengths(Attach, CfgAttach));

/** Whether the server has refused a claim. It has no other way to say so than an empty answer. */
export const isRefused = ({ MailID, Attach }: ResponseOf<'AttachMail'>): boolean => MailID.length === 0 && Attach.length === 0;
