import { bossResult } from './Win2holyMonsterResult';

/** The result of the black tortoise's visit. */
export default bossResult('tortoise');

export { sample } from './Win2holyMonsterResult';
