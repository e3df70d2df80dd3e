import { picture } from '../../../../../tools/art/draw';
import { sunburst } from '../../../../../tools/art/festive';

/** Rays that turn behind a great win. */
export default { guang: picture(360, 360, sunburst(179, 12)) };
