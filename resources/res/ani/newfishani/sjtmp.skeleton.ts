/*
 * Builds a prize plate with crystals on blue and a lighter blue ribbon.
 */
import { crystals } from '#art/effects/emblems/things';
import { prizePlate } from '#art/effects/prizePlate';

export default prizePlate({ emblem: crystals, colour: '#3a5ae0', ribbon: '#2fa8e0', raised: 20 });
