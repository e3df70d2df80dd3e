/*
 * Leaves the drawing to lionFrames, which gets 'lv' and 'ty'.
 */
import { lionFrames } from '#art/skeletons/yearBeast/lionFrames';

export default lionFrames('lv', 'ty');
