/*
 * Builds a prize plate with a pumpkin on purple and an orange ribbon.
 */
import { pumpkin } from '#art/effects/emblems/things';
import { prizePlate } from '#art/effects/prizePlate';

export default prizePlate({ emblem: pumpkin, colour: '#6a34b8', ribbon: '#e8701a', raised: 20 });
