/*
 * Makes a blue prize plate with a shell and a pink ribbon.
 */
import { shell } from '#art/effects/emblems/things';
import { prizePlate } from '#art/effects/prizePlate';

export default prizePlate({ emblem: shell, colour: '#2f8ae0', ribbon: '#e0508a', raised: 15 });
