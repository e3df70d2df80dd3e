import { empress } from '../../../../../tools/sound/creatures';

/** The great empress is beaten. */
export default empress('F#5 _ D5 _ B4 _ _ _');
