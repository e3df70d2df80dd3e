/*
 * Makes bankrupt_ico from the Indonesian word; the key is not translated.
 */
import { bankrupt } from '#art/bankrupt';

export default { bankrupt_ico: bankrupt('Bangkrut') };
