import { guide } from '../../../../tools/sound/effects';

/** The guide asks the player to register. */
export default guide('D5 E5 F#5 . D5');
