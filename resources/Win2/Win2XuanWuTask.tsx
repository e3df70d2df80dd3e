import type { Answers } from '#network/testing/Answers';
import { bossChests, state } from './Win2holyMonsterTask';

/** Four chests for the player's best hunt for the black tortoise on this day. */
export default bossChests('tortoise');

export const answers: Answers = { XuanWuLoginDailyInfoResp: () => ({ ...state, Status: 2 }) };
