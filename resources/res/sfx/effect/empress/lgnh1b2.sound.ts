import { empress } from '../../../../../tools/sound/creatures';

/** The young empress says: "This is my sea." */
export default empress('B5 _ A5 G5 _');
