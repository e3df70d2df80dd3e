import { whiteBone } from '../../../../tools/sound/creatures';

/** The White Bone Lady says: How young you are. */
export default whiteBone('E5 _ D5 B4 _');
