import { empress } from '../../../../../tools/sound/creatures';

/** The empress announces stage two of her challenge. */
export default empress('D5 _ F#5 . F#5 A5 _ . D5 _ _');
