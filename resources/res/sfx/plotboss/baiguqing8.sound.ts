import { whiteBone } from '../../../../tools/sound/creatures';

/** Soon. */
export default whiteBone('A4 _ _ F#4');
