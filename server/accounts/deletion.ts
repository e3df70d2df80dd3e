import { kept } from './Account';

/** Until then players may change their minds. */
export const TIME_TO_THINK = 7 * 86_400;

/** When the account is deleted, in seconds on the server's clock; 0 for one that stays. */
export const deletion = kept('deletion', () => ({ finish: 0 }));
