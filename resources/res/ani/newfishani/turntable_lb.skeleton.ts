/*
 * Builds a prize plate with a gift on red and a blue ribbon.
 */
import { gift } from '#art/effects/emblems/things';
import { prizePlate } from '#art/effects/prizePlate';

export default prizePlate({ emblem: gift, colour: '#e0483c', ribbon: '#2f8ae0', raised: 20 });
