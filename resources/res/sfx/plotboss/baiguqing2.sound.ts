import { whiteBone } from '../../../../tools/sound/creatures';

/** The white-bone lady says: "How young you are." */
export default whiteBone('E5 _ D5 B4 _');
