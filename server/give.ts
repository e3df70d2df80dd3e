import { ErrorCodeType } from '#proto/ErrorCodeType';
import { worthOf } from '#rules/looks';
import { rewardStates, taskStates } from '#rules/states';
import type { Account } from './accounts/Account';
import { type Award, award } from './accounts/award';
import { endOf, isOwned, lookOf } from './accounts/bag';
import type { Player } from './Player';
import { Refusal } from './Refusal';

/** An item, how many of it, and for how many seconds if it doesn't last for ever. Further values are only for clients. */
export type Gift = readonly [id: number, count: number, seconds?: number, ...shown: unknown[]];

/** What a player really gets for a gift: gold, if it is a cannon or wings that the player already owns for good. */
export function insteadOfOwned(account: Account, gift: Gift): Gift {
  const [id, , seconds] = gift;
  return isOwned(account, id) ? worthOf(lookOf(id)?.Quality ?? 1, seconds) : gift;
}

/** For shops: refuses to sell a cannon or wings that the player already owns for good. */
export function refuseOwned({ account }: Player, [id]: Gift): void {
  if (isOwned(account, id)) throw new Refusal(ErrorCodeType.Gift_Exchange_RepeatLimit);
}

/** Gives awards to a player, and returns them in the form that answers have. */
export function give(player: Player, awards: readonly Gift[]): { Info: Award[] } {
  const { account, clock } = player;
  const Info = awards.map((gift) => {
    const [ID, Counts, seconds] = insteadOfOwned(account, gift);
    const one = { ID, Counts, Expire: (seconds && endOf(account, ID, seconds, clock.now())) || undefined };
    // One by one, because the second of two items that last for a day adds a day to the first.
    award(account, [one]);
    return one;
  });
  return { Info };
}

/** Awards as clients show them: with the time for which they last, not the moment when that is over. */
export const tellDuration = (awards: readonly Gift[]) => ({
  Info: awards.map(([ID, Counts, seconds]) => ({ ID, Counts, Expire: seconds || undefined })),
});

/** Gives awards to a player, and returns them as many answers tell them: what was promised, and what the player really got. */
export const payOut = (player: Player, awards: readonly Gift[]) => ({ CfgAward: tellDuration(awards), RealAward: give(player, awards) });

/** Adds up gifts of the same item. Those that last for a time are kept apart from the others, and their times are added up. */
export function together(gifts: readonly Gift[]): Gift[] {
  const sums = new Map<string, Gift>();
  for (const [id, count, seconds = 0] of gifts) {
    const key = `${id} ${seconds > 0}`;
    const [, many = 0, lasts = 0] = sums.get(key) ?? [];
    sums.set(key, seconds > 0 ? [id, count, lasts + seconds] : [id, many + count, 0]);
  }
  return [...sums.values()];
}

/** Marks a reward as claimed, by its id. Refuses if it has been claimed before (with the code `taken`) or isn't due yet. */
export function claimOnce<Id>(claimed: Id[], id: Id, isDue: boolean, taken = ErrorCodeType.Happy_Bomb_Got): void {
  const refused = tryClaim(claimed, id, isDue);
  if (refused) throw new Refusal(refused === 'taken' ? taken : ErrorCodeType.Retry);
}

/** The same for messages with results of their own: returns why the reward can't be claimed, if it can't. */
export function tryClaim<Id>(claimed: Id[], id: Id, isDue: boolean): 'taken' | 'early' | undefined {
  if (claimed.includes(id)) return 'taken';
  if (!isDue) return 'early';
  claimed.push(id);
  return undefined;
}

export const { ahead, claimable, claimed } = rewardStates;
/** The state of a reward, by the numbers of most messages. */
export const claimState = (isClaimed: boolean, isReached: boolean): number => (isClaimed ? claimed : isReached ? claimable : ahead);
/** The state of a task. Lists of tasks have numbers of their own. */
export const taskState = (isClaimed: boolean, isReached: boolean): number =>
  isClaimed ? taskStates.claimed : isReached ? taskStates.claimable : taskStates.running;
