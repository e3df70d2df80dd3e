/*
 * Leaves the drawing to ogreFrames, which gets 'hong' and 'cc'.
 */
import { ogreFrames } from '#art/skeletons/yearBeast/ogreFrames';

export default ogreFrames('hong', 'cc');
