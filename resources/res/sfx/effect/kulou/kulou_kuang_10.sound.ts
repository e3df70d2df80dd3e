import { skeleton } from '../../../../../tools/sound/creatures';

/** The guitar melody for hit number 10 on the skeleton king. It gets higher with each hit. */
export default skeleton('B5 D6 B5 D6 E6 _ _ _');
