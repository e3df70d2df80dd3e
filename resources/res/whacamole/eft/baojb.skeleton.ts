import { treasureBurst } from '#art/effects/treasureBurst';

/** A burst of gold. */
export default treasureBurst('animation', { coins: 20 });
