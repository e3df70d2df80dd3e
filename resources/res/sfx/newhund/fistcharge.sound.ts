import { guide } from '../../../../tools/sound/effects';

/** The guide says: "Your first purchase brings a present." */
export default guide('A5 B5 A5 . F#5 A5 . D6');
