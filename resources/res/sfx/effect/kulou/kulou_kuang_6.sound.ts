import { skeleton } from '../../../../../tools/sound/creatures';

/** The guitar melody for hit number 6 on the skeleton king. It gets higher with each hit. */
export default skeleton('D5 _ E5 G5 _');
