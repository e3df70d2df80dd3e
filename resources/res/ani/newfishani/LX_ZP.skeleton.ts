/*
 * Makes an indigo prize plate with a meteor and a blue ribbon.
 */
import { meteor } from '#art/effects/emblems/things';
import { prizePlate } from '#art/effects/prizePlate';

export default prizePlate({ emblem: meteor, colour: '#3a2ab8', ribbon: '#1f8ae0', raised: 10 });
