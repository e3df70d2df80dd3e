/*
 * Passes shipGun a single position, 0, with the number 28.
 */
import { shipGun } from '#art/cannons/shipGun';

export default shipGun([0], 28);
