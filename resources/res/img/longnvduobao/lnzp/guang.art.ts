import { picture } from '#art/draw';
import { sunburst } from '#art/festive';

/** Rays that turn behind a great win. */
export default { guang: picture(360, 360, sunburst(179, 12)) };
