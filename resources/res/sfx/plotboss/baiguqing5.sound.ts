import { whiteBone } from '../../../../tools/sound/creatures';

/** Cold, isn't it? */
export default whiteBone('E5 _ _ F#5');
