import { picture, strip } from '#art/draw';
import { jadeRing } from '#art/effects/coin';

/** A piece of jade that spins while it flies to the seat. */
export default strip('yushi', 8, (time) => picture(60, 60, jadeRing(time)));
