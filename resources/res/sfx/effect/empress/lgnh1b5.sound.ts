import { empress } from '../../../../../tools/sound/creatures';

/** The young empress says: "Is that all?" */
export default empress('A5 G5 . B5 _');
