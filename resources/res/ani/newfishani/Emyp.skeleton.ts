/*
 * Makes a purple prize plate with an imp and a red ribbon.
 */
import { imp } from '#art/effects/emblems/animals';
import { prizePlate } from '#art/effects/prizePlate';

export default prizePlate({ emblem: imp, colour: '#5a2a9a', ribbon: '#c81a3a', raised: 20 });
