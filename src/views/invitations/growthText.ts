import { fullNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import type { InvitationRow } from '#rules/Tables';

/** What a newcomer is to do. */
export const growthText = ({ Desc, Value }: InvitationRow): string => i18nMgr._getLabel(Desc, [fullNumber(Value)]);
