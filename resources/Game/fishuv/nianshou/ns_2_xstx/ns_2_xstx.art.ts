import { strip } from '../../../../../tools/art/draw';
import { farewell } from '../../../../../tools/art/skeletons/yearBeast/blasts';

export default strip('ns_2_xstx', 12, farewell);
