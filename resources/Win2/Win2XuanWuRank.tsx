import type { Answers } from '#network/testing/Answers';
import { ItemId } from '../../proto/ItemId';
import { bossRanks, past } from './Win2holyMonsterRank';

export default bossRanks('tortoise');

export const answers: Answers = { XuanWuPastRankResp: () => past(ItemId.Gourd) };
