import { picture } from '#art/draw';
import { treasureBurst } from '#art/effects/treasureBurst';
import { leaf } from '#art/skeletons/moneyTree';

/** A blow shakes purple leaves out of the money tree. */
export default treasureBurst('zi', { things: [picture(34, 44, leaf('purple'))], coins: 5, light: '#c88aff', size: 0.9, rays: false });
