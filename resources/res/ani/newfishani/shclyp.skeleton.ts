/*
 * Builds a prize plate with a dragon on orange-red and a teal ribbon.
 */
import { dragon } from '#art/effects/emblems/animals';
import { prizePlate } from '#art/effects/prizePlate';

export default prizePlate({ emblem: dragon, colour: '#d8461e', ribbon: '#1a9a8a', raised: 15 });
