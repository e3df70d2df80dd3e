/*
 * Builds a prize plate with a duck on sky blue and an orange ribbon.
 */
import { duck } from '#art/effects/emblems/animals';
import { prizePlate } from '#art/effects/prizePlate';

export default prizePlate({ emblem: duck, colour: '#3ab0f0', ribbon: '#f08a1e', raised: 15 });
