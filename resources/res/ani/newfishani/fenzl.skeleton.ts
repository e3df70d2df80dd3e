/*
 * Puts the pink diamond on a violet prize plate with a pink ribbon.
 */
import { pinkDiamond } from '#art/effects/emblems/things';
import { prizePlate } from '#art/effects/prizePlate';

export default prizePlate({ emblem: pinkDiamond, colour: '#a83ae0', ribbon: '#f0508a', raised: 20 });
