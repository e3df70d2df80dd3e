import { guide } from '../../../../tools/sound/effects';

/** The guide says: "This is your prize." */
export default guide('E5 F#5 . A5');
