import { empress } from '../../../../../tools/sound/creatures';

/** The great empress says: "Is that all?" */
export default empress('E5 D5 . B4 _');
