import { guide } from '../../../../tools/sound/effects';

/** The guide says: "Now fire as fast as you can!" */
export default guide('D5 E5 F#5 A5 B5 D6 B5 D6');
