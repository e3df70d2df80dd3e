import { skeleton } from '../../../../../tools/sound/creatures';

/** The guitar melody for hit number 5 on the skeleton king. It gets higher with each hit. */
export default skeleton('B4 D5 E5 _ _');
