import { fullNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import type { InvitationRow } from '#rules/Tables';

/** The text of an invited player's task. */
export const growthText = ({ Desc, Value }: InvitationRow): string => i18nMgr._getLabel(Desc, [fullNumber(Value)]);
