import { whiteBone } from '../../../../tools/sound/creatures';

/** The white-bone lady laughs. */
export default whiteBone('B5 . A5 . F#5 . E5 _');
