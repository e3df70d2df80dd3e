import { skeleton } from '../../../../../tools/sound/creatures';

/** The guitar melody for hit number 7 on the skeleton king. It gets higher with each hit. */
export default skeleton('E5 G5 . E5 G5 _');
