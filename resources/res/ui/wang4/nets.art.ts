/*
 * Merges the burst pictures for 20 and 50 into one object.
 */
import { burst } from '#art/cannons/net';

export default { ...burst(20, 17), ...burst(50, 6) };
