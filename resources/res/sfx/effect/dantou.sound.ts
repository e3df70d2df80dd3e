import { guide } from '../../../../tools/sound/effects';

/** The guide presents the bombs. */
export default guide('D5 . D5 A4');
