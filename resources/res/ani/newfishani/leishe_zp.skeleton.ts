/*
 * Builds a prize plate with a bolt on blue and a purple ribbon.
 */
import { bolt } from '#art/effects/emblems/things';
import { prizePlate } from '#art/effects/prizePlate';

export default prizePlate({ emblem: bolt, colour: '#1a7ae0', ribbon: '#7a3ae0', raised: -5 });
