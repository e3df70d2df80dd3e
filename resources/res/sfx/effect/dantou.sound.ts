import { guide } from '../../../../tools/sound/effects';

/** The arsenal. */
export default guide('D5 . D5 A4');
