import { LuckyMoneyManager } from '#data/LuckyMoneyManager';
import { shortNumber } from '#GameUtils/numbers';
import type { ResponseOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';

/** The award of a draw of lucky money, for use with `earns`. */
export const goldOf = ({ Score = 0 }: ResponseOf<'GoodLuckGoldAwardReq'>) => [ItemId.Gold, Score];

/** The sum that a draw multiplies, as a short text like 100K. */
export const baseOf = (type: number) => shortNumber(LuckyMoneyManager.instance.getConfigByType(type)?.Award[1] ?? 0);
