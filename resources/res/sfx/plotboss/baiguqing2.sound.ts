import { whiteBone } from '../../../../tools/sound/creatures';

/** How young you are. */
export default whiteBone('E5 _ D5 B4 _');
