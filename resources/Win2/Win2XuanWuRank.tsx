import type { Answers } from '#network/testing/Answers';
import { bossRanks, past } from './Win2holyMonsterRank';

export default bossRanks('tortoise');

export const answers: Answers = { XuanWuPastRankResp: () => past(10767) };
