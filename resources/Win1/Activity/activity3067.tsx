/*
 * Makes the tortoise's page with `bossPage`, which activity3036 also exports.
 */
import { bossPage } from './activity3036';

export default bossPage('tortoise');
