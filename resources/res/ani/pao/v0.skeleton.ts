import { shipGun } from '../../../../tools/art/cannons/shipGun';

export default shipGun([0], 28);
