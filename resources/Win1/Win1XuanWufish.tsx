import { bossWindow } from './Win1holyMonsterFish';

export default bossWindow('tortoise');
