/*
 * Collects the open nets for 0 to 5 in one object.
 */
import { openNet } from '#art/cannons/net';

export default { ...openNet('0dan', 0), ...openNet(1), ...openNet(2), ...openNet(3), ...openNet(4), ...openNet(5) };
