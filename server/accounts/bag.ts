import { kept } from './Account';

/** A player's items by their ids. Money is in the profile, see `purse.ts`. */
export const bag = kept('bag', () => ({
  items: { 10000: 3, 10001: 10, 10003: 10, 10006: 3, 10104: 30 } as Record<number, number>,
  /** When items run out that do, in seconds on the server's clock. */
  expires: {} as Record<number, number>,
  /** Cannon and wing in use, packed as in the messages. */
  cannon: 0,
}));
