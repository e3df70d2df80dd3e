/*
 * Makes an amber prize plate with zongzi and a green ribbon.
 */
import { zongzi } from '#art/effects/emblems/things';
import { prizePlate } from '#art/effects/prizePlate';

export default prizePlate({ emblem: zongzi, colour: '#e8a01e', ribbon: '#2f9a4a', raised: 20 });
