import { guide } from '../../../../tools/sound/effects';

/** The guide says: "A lucky bag for you!" */
export default guide('F#5 A5 . F#5 A5 . D6');
