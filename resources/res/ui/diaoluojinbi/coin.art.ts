import { picture, strip } from '#art/draw';
import { goldCoin } from '#art/effects/coin';

/** A gold coin that spins on its way to the seat. */
export default strip('jinbi', 8, (time) => picture(60, 60, goldCoin(time)));
