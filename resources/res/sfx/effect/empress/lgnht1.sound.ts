import { empress } from '../../../../../tools/sound/creatures';

/** The empress announces part one of her trial. */
export default empress('E5 _ G5 . G5 B5 _ . E5 _ _');
