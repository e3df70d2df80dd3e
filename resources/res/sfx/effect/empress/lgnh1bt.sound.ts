import { empress } from '../../../../../tools/sound/creatures';

/** The young empress laughs at the players. */
export default empress('B5 . G5 . B5 . G5 . E5 _');
