import type { SpecialGame } from '#rules/room/SpecialGame';
import type { Someone } from './accounts/Account';
import type { Award } from './accounts/award';
import type { Room } from './room/rooms';

/** Something that a player has done, and that features may count or reward. */
export type Deed =
  /** The player has logged in, or is online when a new day begins. */
  | { readonly what: 'login' }
  | { readonly what: 'enterRoom'; readonly room: Room }
  /** The player has spent so long at a table. Told every minute, and when the player gets up. */
  | { readonly what: 'stay'; readonly room: Room; readonly seconds: number }
  /** A fish was caught. The shot has won `worth` times its price. */
  | {
      readonly what: 'catch';
      readonly room: Room;
      readonly kind: number;
      readonly isBoss: boolean;
      /** The fish lives on: some kinds have to be caught several times. */
      readonly isPart?: boolean;
      readonly price: number;
      readonly worth: number;
    }
  | { readonly what: 'fire'; readonly room: Room; readonly bullets: number; readonly gold: number }
  /** A special game is over, and has brought so much gold. */
  | { readonly what: 'playGame'; readonly room: Room; readonly game: SpecialGame | 'boxes' | 'wheels'; readonly gold: number }
  /** `gold`: what bomb heads have brought that were thrown together; `best`: what the best of them has brought. */
  | { readonly what: 'useItem'; readonly item: number; readonly gold?: number; readonly best?: number }
  /** Items were dropped by a catch, or the dragon king has given his own coins. */
  | { readonly what: 'find'; readonly room: Room; readonly items: readonly Award[] }
  /** The player has signed in on the monthly calendar. */
  | { readonly what: 'signIn' }
  /** The reward of a daily task was claimed, which adds so much to the day's activeness. */
  | { readonly what: 'finishTask'; readonly active: number }
  /** The same for a weekly task. */
  | { readonly what: 'finishWeekTask'; readonly active: number }
  /** The rewards of so many of the season's challenges were claimed. */
  | { readonly what: 'finishChallenges'; readonly count: number }
  /** The player has reached a new level, VIP level or cannon multiple. */
  | { readonly what: 'reach'; readonly goal: 'level' | 'vip'; readonly value: number }
  | { readonly what: 'reach'; readonly goal: 'multiple'; readonly from: number; readonly value: number }
  /** Prizes were drawn in the feature `where`. */
  | { readonly what: 'draw'; readonly where: string; readonly count: number }
  /** The player has taken something from the gift shop. */
  | { readonly what: 'redeem' }
  /** Goods were bought for so many yuan. */
  | { readonly what: 'buy'; readonly goods: number; readonly price: number };

type Follower = (who: Someone, deed: Deed) => void;

const followers: { tell: Follower; robots: boolean }[] = [];

/** Registers a feature that wants to know of deeds, when its module loads. Deeds of robots are told only on request, for contests in which they compete. */
export function followDeeds(tell: Follower, { robots = false } = {}): void {
  followers.push({ tell, robots });
}

export function tellDeed(who: Someone, deed: Deed, isRobot = false): void {
  for (const { tell, robots } of followers) if (robots || !isRobot) tell(who, deed);
}
