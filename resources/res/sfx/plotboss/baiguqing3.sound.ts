import { whiteBone } from '../../../../tools/sound/creatures';

/** The White Bone Lady says: Come closer. */
export default whiteBone('F#4 _ B4 _ _');
