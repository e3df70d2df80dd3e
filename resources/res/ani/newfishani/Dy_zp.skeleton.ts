/*
 * Makes a blue prize plate with an anchor, naming no ribbon colour.
 */
import { anchor } from '#art/effects/emblems/things';
import { prizePlate } from '#art/effects/prizePlate';

export default prizePlate({ emblem: anchor, colour: '#1a6ad0', raised: 15 });
