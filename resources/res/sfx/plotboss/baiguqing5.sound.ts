import { whiteBone } from '../../../../tools/sound/creatures';

/** The White Bone Lady says: Cold, isn't it? */
export default whiteBone('E5 _ _ F#5');
