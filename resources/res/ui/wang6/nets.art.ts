/*
 * Merges two groups of bursts, each sharing its first number.
 */
import { bursts } from '#art/cannons/net';

export default {
  ...bursts(6, 10201, 10202, 10203, 10204, 10213),
  ...bursts(4, 10212, 10214, 10215, 10216, 10217, 10218, 10219, 10220, 10221, 10222),
};
