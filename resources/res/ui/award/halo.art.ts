import { picture } from '../../../../tools/art/draw';
import { sunburst } from '../../../../tools/art/festive';

/** Light behind what the player has received. */
export default { halo: picture(700, 700, sunburst(348, 16)) };
