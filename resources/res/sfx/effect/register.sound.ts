import { guide } from '../../../../tools/sound/effects';

/** Please register. */
export default guide('D5 E5 F#5 . D5');
