/*
 * Builds a prize plate with a tree on red and a green ribbon.
 */
import { tree } from '#art/effects/emblems/things';
import { prizePlate } from '#art/effects/prizePlate';

export default prizePlate({ emblem: tree, colour: '#d8303a', ribbon: '#2f9a4a', raised: 20 });
