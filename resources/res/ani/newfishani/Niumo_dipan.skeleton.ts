/*
 * Makes an orange prize plate with a bull, naming no ribbon colour.
 */
import { bull } from '#art/effects/emblems/animals';
import { prizePlate } from '#art/effects/prizePlate';

export default prizePlate({ emblem: bull, colour: '#d8641e', raised: -5 });
