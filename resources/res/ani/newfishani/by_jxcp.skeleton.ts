/*
 * Makes a teal prize plate with a koi and an orange ribbon.
 */
import { koi } from '#art/effects/emblems/animals';
import { prizePlate } from '#art/effects/prizePlate';

export default prizePlate({ emblem: koi, colour: '#1a9ab0', ribbon: '#f0602a', raised: 20 });
