/*
 * Exports a single burst set directly, so nothing needs merging.
 */
import { burst } from '#art/cannons/net';

export default burst(51, 18, 140);
