/*
 * Merges three sets of burst pictures, with 118 passed to each.
 */
import { burst } from '#art/cannons/net';

export default { ...burst(6, 6, 118), ...burst(7, 6, 118), ...burst(8, 7, 118) };
