/*
 * Makes a green prize plate with a crown and a purple ribbon.
 */
import { crown } from '#art/effects/emblems/things';
import { prizePlate } from '#art/effects/prizePlate';

export default prizePlate({ emblem: crown, colour: '#2a9a6a', ribbon: '#8a2ad0', raised: 20 });
