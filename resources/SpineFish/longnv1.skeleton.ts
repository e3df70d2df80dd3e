import { idle } from '../../tools/art/skeletons/palace/gestures';
import { lady } from '../../tools/art/skeletons/palace/lady';

export default idle(lady(1));
