import { whiteBone } from '../../../../tools/sound/creatures';

/** The White Bone Lady says: Who wakes me? */
export default whiteBone('B4 _ E5 _');
