import type { Answers } from '#network/testing/Answers';
import { bossChests, state } from './Win2holyMonsterTask';

export default bossChests('tortoise');

export const answers: Answers = { XuanWuLoginDailyInfoResp: () => ({ ...state, Status: 2 }) };
