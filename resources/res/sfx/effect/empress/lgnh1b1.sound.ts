import { empress } from '../../../../../tools/sound/creatures';

/** The young empress says: "You are far from home." */
export default empress('E5 _ G5 B5 _');
