import { empress } from '../../../../../tools/sound/creatures';

/** The proud empress says: "You are far from home." */
export default empress('D5 _ F#5 A5 _');
