import { guide } from '../../../../tools/sound/effects';

/** The guide presents the shop. */
export default guide('D5 F#5 . D6');
