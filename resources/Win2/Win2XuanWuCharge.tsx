import type { Answers } from '#network/testing/Answers';
import { ItemId } from '#rules/ItemId';
import { bossExchange, wares } from './Win2holyMonsterCharge';

/** Goods for the things that the black tortoise drops. */
export default bossExchange('tortoise');

export const answers: Answers = { XuanWuLoginConvertInfoResp: () => wares(ItemId.Gourd, 10251, 10336, 36) };
