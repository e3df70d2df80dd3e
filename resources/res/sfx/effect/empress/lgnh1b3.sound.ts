import { empress } from '../../../../../tools/sound/creatures';

/** The young empress says: "Kneel." */
export default empress('G5 . E5 _ _');
