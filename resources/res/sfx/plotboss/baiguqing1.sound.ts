import { whiteBone } from '../../../../tools/sound/creatures';

/** The white-bone lady says: "Who wakes me?" */
export default whiteBone('B4 _ E5 _');
