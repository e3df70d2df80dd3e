import type { Answers } from '#network/testing/Answers';
import { ItemId } from '#rules/ItemId';
import { bossRanks, past } from './Win2holyMonsterRank';

/** The players who have hit the black tortoise the most. */
export default bossRanks('tortoise');

export const answers: Answers = { XuanWuPastRankResp: () => past(ItemId.Gourd) };
