/*
 * Builds a prize plate with a winged star on magenta and a violet ribbon.
 */
import { wingedStar } from '#art/effects/emblems/things';
import { prizePlate } from '#art/effects/prizePlate';

export default prizePlate({ emblem: wingedStar, colour: '#c82ad0', ribbon: '#6a3ae0', raised: 15 });
