import { guide } from '../../../../tools/sound/effects';

/** There are new waters to fish in. */
export default guide('A4 D5 . E5 F#5 . A5 B5');
