/*
 * Leaves the drawing to lionFrames, which gets 'zi' and 'ty'.
 */
import { lionFrames } from '../../../../../../tools/art/skeletons/yearBeast/lionFrames';

export default lionFrames('zi', 'ty');
