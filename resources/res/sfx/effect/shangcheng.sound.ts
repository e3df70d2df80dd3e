import { guide } from '../../../../tools/sound/effects';

/** The guide announces the shop. */
export default guide('D5 F#5 . D6');
