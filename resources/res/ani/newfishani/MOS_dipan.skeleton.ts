/*
 * Makes a teal prize plate with an octopus and a violet ribbon.
 */
import { octopus } from '#art/effects/emblems/animals';
import { prizePlate } from '#art/effects/prizePlate';

export default prizePlate({ emblem: octopus, colour: '#1f9ab8', ribbon: '#8a3ae0', raised: -10 });
