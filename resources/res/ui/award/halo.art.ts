import { picture } from '#art/draw';
import { sunburst } from '#art/festive';

/** The light behind the rewards that the player has received. */
export default { halo: picture(700, 700, sunburst(348, 16)) };
