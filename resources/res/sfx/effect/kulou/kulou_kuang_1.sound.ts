import { skeleton } from '../../../../../tools/sound/creatures';

/** The guitar melody for hit number 1 on the skeleton king. It gets higher with each hit. */
export default skeleton('E4 _ G4 _');
