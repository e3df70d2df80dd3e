import { whiteBone } from '../../../../tools/sound/creatures';

/** The white-bone lady says: "Come closer." */
export default whiteBone('F#4 _ B4 _ _');
