import { skeleton } from '../../../../../tools/sound/creatures';

/** The guitar melody for hit number 8 on the skeleton king. It gets higher with each hit. */
export default skeleton('G5 A5 . G5 A5 _');
