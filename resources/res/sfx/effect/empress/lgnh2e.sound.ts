import { empress } from '../../../../../tools/sound/creatures';

/** The proud empress rises again, angry. */
export default empress('D5 F#5 A5 _ _ _');
