import { empress } from '../../../../../tools/sound/creatures';

/** The empress announces stage three of her challenge. */
export default empress('B4 _ D5 . D5 F#5 _ . B4 _ _');
