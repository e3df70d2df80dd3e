/*
 * Builds a prize plate with a rose on blue and a crimson ribbon.
 */
import { rose } from '#art/effects/emblems/things';
import { prizePlate } from '#art/effects/prizePlate';

export default prizePlate({ emblem: rose, colour: '#3a9ad0', ribbon: '#d82a5a', raised: 20 });
