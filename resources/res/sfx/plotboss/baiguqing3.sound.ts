import { whiteBone } from '../../../../tools/sound/creatures';

/** Come closer. */
export default whiteBone('F#4 _ B4 _ _');
