import { skeleton } from '../../../../../tools/sound/creatures';

/** The guitar melody for hit number 2 on the skeleton king. It gets higher with each hit. */
export default skeleton('E4 G4 A4 _');
