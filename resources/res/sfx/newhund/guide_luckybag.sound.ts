import { guide } from '../../../../tools/sound/effects';

/** A lucky bag for you! */
export default guide('F#5 A5 . F#5 A5 . D6');
