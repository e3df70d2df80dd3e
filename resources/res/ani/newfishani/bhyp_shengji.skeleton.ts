/*
 * Makes a purple prize plate with the tiger king and an orange ribbon.
 */
import { tigerKing } from '#art/effects/emblems/animals';
import { prizePlate } from '#art/effects/prizePlate';

export default prizePlate({ emblem: tigerKing, colour: '#a82ae0', ribbon: '#e0901e', raised: 5 });
