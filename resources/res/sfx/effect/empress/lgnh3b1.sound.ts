import { empress } from '../../../../../tools/sound/creatures';

/** The great empress says: "You are far from home." */
export default empress('B4 _ D5 F#5 _');
