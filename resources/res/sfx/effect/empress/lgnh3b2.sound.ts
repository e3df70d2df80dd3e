import { empress } from '../../../../../tools/sound/creatures';

/** The great empress says: "This is my sea." */
export default empress('F#5 _ E5 D5 _');
