import { treasureBurst } from '../../../../tools/art/effects/treasureBurst';

/** Gold bursts out. */
export default treasureBurst('animation', { coins: 20 });
