import { picture } from '../../../../tools/art/draw';
import { treasureBurst } from '../../../../tools/art/effects/treasureBurst';
import { leaf } from '../../../../tools/art/skeletons/moneyTree';

/** The money tree bursts. */
export default treasureBurst('bao', { things: [picture(34, 44, leaf('gold'))], coins: 18, size: 1.5 });
