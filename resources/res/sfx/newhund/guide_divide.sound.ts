import { guide } from '../../../../tools/sound/effects';

/** The guide says: "Share it out." */
export default guide('B5 . A5 F#5 . E5 D5');
