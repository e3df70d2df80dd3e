import { whiteBone } from '../../../../tools/sound/creatures';

/** The white-bone lady says: "I was somebody else before." */
export default whiteBone('D5 _ B4 _ A4 _');
