import { guide } from '../../../../tools/sound/effects';

/** The guide says: "Well done!" */
export default guide('F#5 A5 D6');
