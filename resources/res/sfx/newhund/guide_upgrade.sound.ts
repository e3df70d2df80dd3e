import { guide } from '../../../../tools/sound/effects';

/** The guide says: "A bigger cannon catches bigger fish." */
export default guide('D5 . E5 . F#5 A5 . D6');
