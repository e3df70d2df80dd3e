import { monkey } from '../../../../tools/sound/creatures';

/** The monkey king is beaten, but still makes a joke. */
export default monkey('A5 B5 A5 F#5 . E5 D5 . B4 . A4 _ _');
