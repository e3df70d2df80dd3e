import { guide } from '../../../../tools/sound/effects';

/** The guide says: Sign in for today. */
export default guide('A4 D5 . F#5');
