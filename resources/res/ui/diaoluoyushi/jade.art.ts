import { picture, strip } from '#art/draw';
import { jadeRing } from '#art/effects/coin';

/** Jade that spins on its way to the seat. */
export default strip('yushi', 8, (time) => picture(60, 60, jadeRing(time)));
