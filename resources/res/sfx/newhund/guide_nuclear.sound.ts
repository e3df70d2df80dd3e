import { guide } from '../../../../tools/sound/effects';

/** The guide says: "Careful, this one is heavy." */
export default guide('A5 . A5 . E5 D5 . A4');
