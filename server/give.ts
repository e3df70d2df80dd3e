import { type Award, award } from './accounts/award';
import { bag, holds } from './accounts/bag';
import type { Player } from './Player';

const COUPONS = 2;

/** Seconds, for items that last only so long. */
type Gift = readonly [id: number, count: number, seconds?: number];

/**
 * Gives a player awards, and returns them as answers have them. A client takes the coupons of an award for all that the
 * player has, so the balance follows the answer.
 */
export function give(player: Player, awards: readonly Gift[]): { Info: Award[] } {
  const Info = awards.map(([ID, Counts, seconds]) => ({ ID, Counts, Expire: seconds ? lasting(player, ID, seconds) : undefined }));
  award(player.account, Info);
  if (Info.some(({ ID }) => ID === COUPONS)) {
    setImmediate(() => player.send('GiftInfo', { Lottery: player.account.profile.Lottery }));
  }
  return { Info };
}

/** The same as they are shown: with how long they last in place of the moment when that is over. */
export const tellDuration = (awards: readonly Gift[]) => ({
  Info: awards.map(([ID, Counts, seconds]) => ({ ID, Counts, Expire: seconds || undefined })),
});

/** Until when the player has it then, in seconds on the server's clock. What is owned for good stays so. */
function lasting({ account, clock }: Player, id: number, seconds: number): number | undefined {
  const now = clock.now();
  const isHeld = holds(account, id, now);
  const until = bag(account).expires[id] ?? 0;
  if (isHeld && until === 0) return undefined;
  return Math.floor(isHeld ? until : now / 1000) + seconds;
}
