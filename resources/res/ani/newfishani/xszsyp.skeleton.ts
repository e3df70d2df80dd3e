/*
 * Builds a prize plate with a wheel on light blue and a darker blue ribbon.
 */
import { wheel } from '#art/effects/emblems/things';
import { prizePlate } from '#art/effects/prizePlate';

export default prizePlate({ emblem: wheel, colour: '#2fa0d8', ribbon: '#2f6ad0', raised: 20 });
