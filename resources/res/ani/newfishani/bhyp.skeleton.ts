/*
 * Makes a blue prize plate with a tiger and a darker blue ribbon.
 */
import { tiger } from '#art/effects/emblems/animals';
import { prizePlate } from '#art/effects/prizePlate';

export default prizePlate({ emblem: tiger, colour: '#2a8ad8', ribbon: '#3a5ac8', raised: 5 });
