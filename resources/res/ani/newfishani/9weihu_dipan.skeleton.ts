/*
 * Makes a crimson prize plate with a fox and a purple ribbon.
 */
import { fox } from '#art/effects/emblems/animals';
import { prizePlate } from '#art/effects/prizePlate';

export default prizePlate({ emblem: fox, colour: '#c82a4a', ribbon: '#7a2ad0', raised: -5 });
