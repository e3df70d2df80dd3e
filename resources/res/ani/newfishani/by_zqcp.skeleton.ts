/*
 * Makes a dark blue prize plate with the moon rabbit and an orange ribbon.
 */
import { moonRabbit } from '#art/effects/emblems/animals';
import { prizePlate } from '#art/effects/prizePlate';

export default prizePlate({ emblem: moonRabbit, colour: '#2a4ab8', ribbon: '#e0901e', raised: 20 });
