import { empress } from '../../../../../tools/sound/creatures';

/** The great empress says: "Kneel." */
export default empress('D5 . B4 _ _');
