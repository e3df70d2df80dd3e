import { empress } from '../../../../../tools/sound/creatures';

/** The empress says goodbye before she leaves. */
export default empress('B5 _ G5 _ E5 _ . D5 _ B4 _ _');
