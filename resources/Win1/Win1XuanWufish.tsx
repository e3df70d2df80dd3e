import { bossWindow } from './Win1holyMonsterFish';

/** The hunt of the black tortoise. */
export default bossWindow('tortoise');
