import { empress } from '../../../../../tools/sound/creatures';

/** The proud empress says: "My guards are many." */
export default empress('D5 _ B4 D5 _');
