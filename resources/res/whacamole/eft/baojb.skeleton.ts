import { treasureBurst } from '#art/effects/treasureBurst';

/** Gold bursts out. */
export default treasureBurst('animation', { coins: 20 });
