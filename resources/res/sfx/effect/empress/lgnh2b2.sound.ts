import { empress } from '../../../../../tools/sound/creatures';

/** The proud empress says: "This is my sea." */
export default empress('A5 _ F#5 E5 _');
