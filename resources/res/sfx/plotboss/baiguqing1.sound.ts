import { whiteBone } from '../../../../tools/sound/creatures';

/** Who wakes me? */
export default whiteBone('B4 _ E5 _');
