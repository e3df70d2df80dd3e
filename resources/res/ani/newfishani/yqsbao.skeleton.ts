import { picture } from '#art/draw';
import { treasureBurst } from '#art/effects/treasureBurst';
import { leaf } from '#art/skeletons/moneyTree';

/** The money tree bursts. */
export default treasureBurst('bao', { things: [picture(34, 44, leaf('gold'))], coins: 18, size: 1.5 });
