/*
 * Makes an amber prize plate with a lantern, naming no ribbon colour.
 */
import { lantern } from '#art/effects/emblems/things';
import { prizePlate } from '#art/effects/prizePlate';

export default prizePlate({ emblem: lantern, colour: '#f0a01e', raised: 10 });
