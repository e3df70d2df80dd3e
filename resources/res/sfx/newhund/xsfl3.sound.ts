import { guide } from '../../../../tools/sound/effects';

/** The guide says: "Try it yourself?" */
export default guide('D5 E5 . F#5 B5');
