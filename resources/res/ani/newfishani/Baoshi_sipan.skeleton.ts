/*
 * Makes a violet prize plate with gems and a magenta ribbon.
 */
import { gems } from '#art/effects/emblems/things';
import { prizePlate } from '#art/effects/prizePlate';

export default prizePlate({ emblem: gems, colour: '#6a3ae0', ribbon: '#c8308a', raised: 10 });
