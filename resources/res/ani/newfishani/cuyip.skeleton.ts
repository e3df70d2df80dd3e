/*
 * Puts the feathers on a green prize plate, without a ribbon colour.
 */
import { feathers } from '#art/effects/emblems/things';
import { prizePlate } from '#art/effects/prizePlate';

export default prizePlate({ emblem: feathers, colour: '#1fa08a', raised: 10 });
