/*
 * Merges the burst pictures for 11 and 12 into one object.
 */
import { burst } from '#art/cannons/net';

export default { ...burst(11, 9), ...burst(12, 11) };
