/*
 * Leaves the drawing to ogreFrames, which gets 'hui' and 'sw'.
 */
import { ogreFrames } from '../../../../../../tools/art/skeletons/yearBeast/ogreFrames';

export default ogreFrames('hui', 'sw');
