/*
 * Exports the result of guardNames, called with 1.
 */
import { guardNames } from '../../../../../tools/art/guardNames';

export default guardNames(1);
