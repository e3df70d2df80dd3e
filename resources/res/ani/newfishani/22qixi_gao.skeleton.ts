/*
 * Makes a violet prize plate with a winged heart and a pink ribbon.
 */
import { wingedHeart } from '#art/effects/emblems/things';
import { prizePlate } from '#art/effects/prizePlate';

export default prizePlate({ emblem: wingedHeart, colour: '#8a4af0', ribbon: '#f0407a', raised: 15 });
