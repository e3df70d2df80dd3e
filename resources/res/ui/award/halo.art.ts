import { picture } from '#art/draw';
import { sunburst } from '#art/festive';

/** The light behind a reward. */
export default { halo: picture(700, 700, sunburst(348, 16)) };
