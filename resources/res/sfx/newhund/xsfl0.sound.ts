import { guide } from '../../../../tools/sound/effects';

/** Tap here. */
export default guide('D5 . A5');
