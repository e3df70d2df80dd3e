import { guide } from '../../../../tools/sound/effects';

/** The guide presents the games. */
export default guide('F#5 . F#5 A5 F#5');
