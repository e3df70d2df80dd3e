import { whiteBone } from '../../../../tools/sound/creatures';

/** The White Bone Lady says: Soon. */
export default whiteBone('A4 _ _ F#4');
