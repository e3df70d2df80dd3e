import type { InvitationRow } from '#rules/Tables';
import { fullNumber } from '../../GameUtils/func/numbers';
import { i18nMgr } from '../../i18n/i18nMgr';

/** What a newcomer is to do. */
export const growthText = ({ Desc, Value }: InvitationRow): string => i18nMgr._getLabel(Desc, [fullNumber(Value)]);
