import { whiteBone } from '../../../../tools/sound/creatures';

/** The white-bone lady says: "Stay with me." */
export default whiteBone('B4 _ D5 _ F#5 _ _');
