import { guide } from '../../../../tools/sound/effects';

/** The guide reminds the player of the daily reward for signing in. */
export default guide('A4 D5 . F#5');
