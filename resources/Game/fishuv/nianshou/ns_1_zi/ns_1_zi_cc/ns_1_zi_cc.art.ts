/*
 * Leaves the drawing to lionFrames, which gets 'zi' and 'cc'.
 */
import { lionFrames } from '#art/skeletons/yearBeast/lionFrames';

export default lionFrames('zi', 'cc');
