import type { Answers } from '#network/testing/Answers';
import { ItemId } from '#rules/ItemId';
import { bossRanks, past } from './Win2holyMonsterRank';

/** Who has done the black tortoise most harm. */
export default bossRanks('tortoise');

export const answers: Answers = { XuanWuPastRankResp: () => past(ItemId.Gourd) };
