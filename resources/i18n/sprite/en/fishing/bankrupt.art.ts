/*
 * Exports bankrupt_ico, which the shared bankrupt function makes from the English word.
 */
import { bankrupt } from '../../../../../tools/art/bankrupt';

export default { bankrupt_ico: bankrupt('Bankrupt') };
