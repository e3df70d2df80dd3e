import { guide } from '../../../../tools/sound/effects';

/** The guide says: "Look around the harbour." */
export default guide('A5 F#5 D5 . E5 F#5 A5');
