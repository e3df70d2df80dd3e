import { ErrorCodeType } from '#proto/ErrorCodeType';
import { worthOf } from '#rules/looks';
import { rewardStates, taskStates } from '#rules/states';
import type { Account } from './accounts/Account';
import { type Award, award } from './accounts/award';
import { endOf, isOwned, lookOf } from './accounts/bag';
import type { Player } from './Player';
import { Refusal } from './Refusal';

/** An item and how many of it. Seconds, for those that last only so long. What follows is for clients. */
export type Gift = readonly [id: number, count: number, seconds?: number, ...shown: unknown[]];

/** What a player gets when that is to be given: gold for a cannon or wings that are theirs for good. */
export function insteadOfOwned(account: Account, gift: Gift): Gift {
  const [id, , seconds] = gift;
  return isOwned(account, id) ? worthOf(lookOf(id)?.Quality ?? 1, seconds) : gift;
}

/** For shops: nobody pays for a cannon or wings that are theirs for good. */
export function refuseOwned({ account }: Player, [id]: Gift): void {
  if (isOwned(account, id)) throw new Refusal(ErrorCodeType.Gift_Exchange_RepeatLimit);
}

/** Gives a player awards, and returns them as answers have them. */
export function give(player: Player, awards: readonly Gift[]): { Info: Award[] } {
  const { account, clock } = player;
  const Info = awards.map((gift) => {
    const [ID, Counts, seconds] = insteadOfOwned(account, gift);
    const one = { ID, Counts, Expire: (seconds && endOf(account, ID, seconds, clock.now())) || undefined };
    // Each before the next: the second of two that last a day adds a day.
    award(account, [one]);
    return one;
  });
  return { Info };
}

/** The same as they are shown: with how long they last in place of the moment when that is over. */
export const tellDuration = (awards: readonly Gift[]) => ({
  Info: awards.map(([ID, Counts, seconds]) => ({ ID, Counts, Expire: seconds || undefined })),
});

/** Each item once; what lasts for a time stands by itself, with all its days. */
export function together(gifts: readonly Gift[]): Gift[] {
  const sums = new Map<string, Gift>();
  for (const [id, count, seconds = 0] of gifts) {
    const key = `${id} ${seconds > 0}`;
    const [, many = 0, lasts = 0] = sums.get(key) ?? [];
    sums.set(key, seconds > 0 ? [id, count, lasts + seconds] : [id, many + count, 0]);
  }
  return [...sums.values()];
}

/** Notes that a player takes what waits under that number. Refuses what has been taken, with that code, and what isn't due. */
export function claimOnce<Id>(claimed: Id[], id: Id, isDue: boolean, taken = ErrorCodeType.Happy_Bomb_Got): void {
  const refused = tryClaim(claimed, id, isDue);
  if (refused) throw new Refusal(refused === 'taken' ? taken : ErrorCodeType.Retry);
}

/** The same for messages that have results of their own: answers why not. */
export function tryClaim<Id>(claimed: Id[], id: Id, isDue: boolean): 'taken' | 'early' | undefined {
  if (claimed.includes(id)) return 'taken';
  if (!isDue) return 'early';
  claimed.push(id);
  return undefined;
}

export const { ahead, claimable, claimed } = rewardStates;
/** How far a reward is, by the numbers that most messages have for it. */
export const claimState = (isClaimed: boolean, isReached: boolean): number => (isClaimed ? claimed : isReached ? claimable : ahead);
/** Lists of tasks have other numbers for those that aren't claimable. */
export const taskState = (isClaimed: boolean, isReached: boolean): number =>
  isClaimed ? taskStates.claimed : isReached ? taskStates.claimable : taskStates.running;
