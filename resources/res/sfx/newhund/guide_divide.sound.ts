import { guide } from '../../../../tools/sound/effects';

/** Share it out. */
export default guide('B5 . A5 F#5 . E5 D5');
