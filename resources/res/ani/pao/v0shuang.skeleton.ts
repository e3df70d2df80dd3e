import { shipGun } from '../../../../tools/art/cannons/shipGun';

export default shipGun([-21, 21], 21);
