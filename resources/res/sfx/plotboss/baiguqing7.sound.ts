import { whiteBone } from '../../../../tools/sound/creatures';

/** The white-bone lady says: "You can't hit what is not there." */
export default whiteBone('F#5 E5 _ B4 _');
