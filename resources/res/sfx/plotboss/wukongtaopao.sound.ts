import { monkey } from '../../../../tools/sound/creatures';

/** The monkey king runs away and laughs. */
export default monkey('D5 E5 F#5 A5 . D5 E5 F#5 A5 . B5 D6 B5 D6');
