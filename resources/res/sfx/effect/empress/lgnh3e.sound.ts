import { empress } from '../../../../../tools/sound/creatures';

/** The great empress rises again, angry. */
export default empress('B4 D5 F#5 _ _ _');
