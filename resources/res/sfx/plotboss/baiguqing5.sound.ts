import { whiteBone } from '../../../../tools/sound/creatures';

/** The white-bone lady says: "Cold, isn't it?" */
export default whiteBone('E5 _ _ F#5');
