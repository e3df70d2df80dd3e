import { empress } from '../../../../../tools/sound/creatures';

/** The empress announces stage one of her challenge. */
export default empress('E5 _ G5 . G5 B5 _ . E5 _ _');
