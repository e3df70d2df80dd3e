import { guide } from '../../../../tools/sound/effects';

/** The guide says: "Tap here." */
export default guide('D5 . A5');
