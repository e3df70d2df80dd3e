import { empress } from '../../../../../tools/sound/creatures';

/** The great empress laughs at the players. */
export default empress('F#5 . D5 . F#5 . D5 . B4 _');
