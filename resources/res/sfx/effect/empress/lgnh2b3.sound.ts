import { empress } from '../../../../../tools/sound/creatures';

/** The proud empress says: "Kneel." */
export default empress('F#5 . D5 _ _');
