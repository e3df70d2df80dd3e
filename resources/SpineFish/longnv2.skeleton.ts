/*
 * Exports the figure that `lively` returns for the number 2.
 */
import { lively } from '#art/skeletons/palace/gestures';

export default lively(2);
