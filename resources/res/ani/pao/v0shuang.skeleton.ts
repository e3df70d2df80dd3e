/*
 * Passes shipGun two positions, 21 to either side of zero.
 */
import { shipGun } from '#art/cannons/shipGun';

export default shipGun([-21, 21], 21);
