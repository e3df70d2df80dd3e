import { empress } from '../../../../../tools/sound/creatures';

/** The proud empress is beaten. */
export default empress('A5 _ F#5 _ D5 _ _ _');
