import { empress } from '../../../../../tools/sound/creatures';

/** The proud empress says: "Is that all?" */
export default empress('B5 A5 . F#5 _');
