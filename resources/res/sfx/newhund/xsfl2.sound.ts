import { guide } from '../../../../tools/sound/effects';

/** Aim at this fish. */
export default guide('A5 . F#5 A5');
