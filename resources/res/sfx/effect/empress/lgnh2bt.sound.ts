import { empress } from '../../../../../tools/sound/creatures';

/** The proud empress laughs at the players. */
export default empress('A5 . F#5 . A5 . F#5 . D5 _');
