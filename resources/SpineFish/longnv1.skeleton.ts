/*
 * Exports the figure that `lively` returns for the number 1.
 */
import { lively } from '../../tools/art/skeletons/palace/gestures';

export default lively(1);
