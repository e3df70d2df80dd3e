import { guide } from '../../../../tools/sound/effects';

/** The guide presents the gifts. */
export default guide('B5 A5 . F#5 A5');
