import { guide } from '../../../../tools/sound/effects';

/** The guide says: "Welcome aboard!" */
export default guide('D5 . F#5 A5 . D6 . A5 D6');
