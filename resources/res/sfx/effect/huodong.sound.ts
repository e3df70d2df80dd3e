import { guide } from '../../../../tools/sound/effects';

/** The guide presents the day's events. */
export default guide('A5 B5 . D6');
