import { whiteBone } from '../../../../tools/sound/creatures';

/** The white-bone lady says: "Soon." */
export default whiteBone('A4 _ _ F#4');
