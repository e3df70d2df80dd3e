import { type Award, award } from './accounts/award';
import type { Player } from './Player';

const COUPONS = 2;

/**
 * Gives a player awards, and returns them as answers have them. A client takes the coupons of an award for all that the
 * player has, so the balance follows the answer.
 */
export function give(player: Player, awards: readonly (readonly [id: number, count: number])[]): { Info: Award[] } {
  const Info = awards.map(([ID, Counts]) => ({ ID, Counts }));
  award(player.account, Info);
  if (Info.some(({ ID }) => ID === COUPONS)) {
    setImmediate(() => player.send('GiftInfo', { Lottery: player.account.profile.Lottery }));
  }
  return { Info };
}
