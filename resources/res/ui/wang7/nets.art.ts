/*
 * Joins two groups of bursts, led by 6 and 4.
 */
import { bursts } from '#art/cannons/net';

export default {
  ...bursts(6, 10205, 10206, 10207, 10208),
  ...bursts(4, 10224, 10225, 10226, 10227, 10228, 10229, 10231, 10232, 10233, 10234, 10235),
};
