import { strip } from '../../../../../tools/art/draw';
import { fireworks } from '../../../../../tools/art/skeletons/yearBeast/blasts';

export default strip('ns_yh', 13, fireworks);
