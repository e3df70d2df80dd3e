/*
 * Builds a prize plate with a blossom on sea green and a pink ribbon.
 */
import { blossom } from '#art/effects/emblems/things';
import { prizePlate } from '#art/effects/prizePlate';

export default prizePlate({ emblem: blossom, colour: '#4ab8a0', ribbon: '#f06a9a', raised: 20 });
