import { guide } from '../../../../tools/sound/effects';

/** The guide says: "Call a boss, if you dare?" */
export default guide('D5 D5 . A5 . F#5 B5');
