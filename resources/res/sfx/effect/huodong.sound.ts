import { guide } from '../../../../tools/sound/effects';

/** The guide says: What's on today. */
export default guide('A5 B5 . D6');
