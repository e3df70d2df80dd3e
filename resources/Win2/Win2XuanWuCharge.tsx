import type { Answers } from '#network/testing/Answers';
import { bossExchange, wares } from './Win2holyMonsterCharge';

export default bossExchange('tortoise');

export const answers: Answers = { XuanWuLoginConvertInfoResp: () => wares(10767, 10251, 10336, 36) };
