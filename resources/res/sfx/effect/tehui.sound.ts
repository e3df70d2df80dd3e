import { guide } from '../../../../tools/sound/effects';

/** The guide presents the special offers. */
export default guide('E5 A5 . E5 A5');
