import { guide } from '../../../../tools/sound/effects';

/** Sign in for today. */
export default guide('A4 D5 . F#5');
