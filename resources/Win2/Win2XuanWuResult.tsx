import { bossResult } from './Win2holyMonsterResult';

/** The end of the black tortoise's visit. */
export default bossResult('tortoise');

export { sample } from './Win2holyMonsterResult';
