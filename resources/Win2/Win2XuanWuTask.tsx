import type { Answers } from '#network/testing/Answers';
import { bossChests, state } from './Win2holyMonsterTask';

/** Four chests for the day's hardest hunt of the black tortoise. */
export default bossChests('tortoise');

export const answers: Answers = { XuanWuLoginDailyInfoResp: () => ({ ...state, Status: 2 }) };
