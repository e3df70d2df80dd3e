/*
 * Leaves the drawing to ogreFrames, which gets 'hong' and 'tiao'.
 */
import { ogreFrames } from '../../../../../../tools/art/skeletons/yearBeast/ogreFrames';

export default ogreFrames('hong', 'tiao');
