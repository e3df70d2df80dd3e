/*
 * Exports what the shared guardNames makes for English.
 */
import { guardNames } from '#art/guardNames';

export default guardNames('en');
