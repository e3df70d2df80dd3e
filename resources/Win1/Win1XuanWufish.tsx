import { bossWindow } from './Win1holyMonsterFish';

/** The hunt for the black tortoise. */
export default bossWindow('tortoise');
