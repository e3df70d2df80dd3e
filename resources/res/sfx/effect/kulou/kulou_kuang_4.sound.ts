import { skeleton } from '../../../../../tools/sound/creatures';

/** The guitar melody for hit number 4 on the skeleton king. It gets higher with each hit. */
export default skeleton('A4 _ B4 D5 _');
