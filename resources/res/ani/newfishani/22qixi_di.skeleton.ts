/*
 * Makes a blue prize plate with hearts and a pink ribbon.
 */
import { hearts } from '#art/effects/emblems/things';
import { prizePlate } from '#art/effects/prizePlate';

export default prizePlate({ emblem: hearts, colour: '#4a6af0', ribbon: '#f0608a', raised: 15 });
