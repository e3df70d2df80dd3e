import { guide } from '../../../../tools/sound/effects';

/** The guide says: "There are new waters to fish in." */
export default guide('A4 D5 . E5 F#5 . A5 B5');
