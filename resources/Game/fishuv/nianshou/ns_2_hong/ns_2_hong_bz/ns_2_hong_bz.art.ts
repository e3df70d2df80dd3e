import { strip } from '../../../../../../tools/art/draw';
import { impact } from '../../../../../../tools/art/skeletons/yearBeast/blasts';

export default strip('ns_2_hong_bz', 9, impact);
