/*
 * Makes a strip of thirteen from the shared fireworks drawing.
 */
import { strip } from '#art/draw';
import { fireworks } from '#art/skeletons/yearBeast/blasts';

export default strip('ns_yh', 13, fireworks);
