import { picture } from '#art/draw';
import { sunburst } from '#art/festive';

/** Light behind what the player has received. */
export default { halo: picture(700, 700, sunburst(348, 16)) };
