import { picture, strip } from '#art/draw';
import { goldCoin } from '#art/effects/coin';

/** A gold coin that spins while it flies to the seat. */
export default strip('jinbi', 8, (time) => picture(60, 60, goldCoin(time)));
