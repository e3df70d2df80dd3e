/*
 * Merges the burst pictures for 9, 10 and 13.
 */
import { burst } from '#art/cannons/net';

export default { ...burst(9, 7), ...burst(10, 6), ...burst(13, 1) };
