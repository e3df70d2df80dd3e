import { guide } from '../../../../tools/sound/effects';

/** The guide says: "Aim at this fish." */
export default guide('A5 . F#5 A5');
