import { skeleton } from '../../../../../tools/sound/creatures';

/** The guitar melody for hit number 3 on the skeleton king. It gets higher with each hit. */
export default skeleton('G4 A4 B4 _');
