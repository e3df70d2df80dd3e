import { empress } from '../../../../../tools/sound/creatures';

/** The young empress rises again, angry. */
export default empress('E5 G5 B5 _ _ _');
