import { empress } from '../../../../../tools/sound/creatures';

/** The great empress says: "My guards are many." */
export default empress('B4 _ A4 F#4 _');
