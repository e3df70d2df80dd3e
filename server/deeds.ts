import type { SpecialGame } from '#rules/room/SpecialGame';
import type { Someone } from './accounts/Account';
import type { Award } from './accounts/award';
import type { Room } from './room/rooms';

/** Something that a player has done and that features may reward. */
export type Deed =
  /** The player has come, for the first time today or again, or is still there when a day begins. */
  | { readonly what: 'login' }
  | { readonly what: 'enterRoom'; readonly room: Room }
  /** So long at a table, told every minute and when the player gets up. */
  | { readonly what: 'stay'; readonly room: Room; readonly seconds: number }
  /** A fish was caught in a room; `worth` is how many times its price the shot has won. */
  | {
      readonly what: 'catch';
      readonly room: Room;
      readonly kind: number;
      readonly isBoss: boolean;
      /** It is still there: some kinds take several catches. */
      readonly isPart?: boolean;
      readonly price: number;
      readonly worth: number;
    }
  | { readonly what: 'fire'; readonly room: Room; readonly bullets: number; readonly gold: number }
  /** A game that a catch has won has ended, and has brought so much gold. */
  | { readonly what: 'playGame'; readonly room: Room; readonly game: SpecialGame | 'boxes' | 'wheels'; readonly gold: number }
  /** `gold`: what a bomb head has brought, and the best one of those that were thrown together. */
  | { readonly what: 'useItem'; readonly item: number; readonly gold?: number; readonly best?: number }
  /** Items have fallen from a catch, or the dragon king has left coins of his own. */
  | { readonly what: 'find'; readonly room: Room; readonly items: readonly Award[] }
  /** The month's sign-in. */
  | { readonly what: 'signIn' }
  /** A task of the day was claimed, which adds so much to the day's activeness. */
  | { readonly what: 'finishTask'; readonly active: number }
  /** The same for a task of the week. */
  | { readonly what: 'finishWeekTask'; readonly active: number }
  /** So many of the season's challenges were claimed. */
  | { readonly what: 'finishChallenges'; readonly count: number }
  /** A new level, VIP level or multiple of the cannon. */
  | { readonly what: 'reach'; readonly goal: 'level' | 'vip'; readonly value: number }
  | { readonly what: 'reach'; readonly goal: 'multiple'; readonly from: number; readonly value: number }
  /** Prizes were drawn. `where`: the feature's name. */
  | { readonly what: 'draw'; readonly where: string; readonly count: number }
  /** Something of the gift shop. */
  | { readonly what: 'redeem' }
  /** Goods were paid for, with so many yuan. */
  | { readonly what: 'buy'; readonly goods: number; readonly price: number };

type Follower = (who: Someone, deed: Deed) => void;

const followers: { tell: Follower; robots: boolean }[] = [];

/** For a feature, when its module loads. It keeps what it counts with the account. Robots are nobody's customers, but some compete with them. */
export function followDeeds(tell: Follower, { robots = false } = {}): void {
  followers.push({ tell, robots });
}

export function tellDeed(who: Someone, deed: Deed, isRobot = false): void {
  for (const { tell, robots } of followers) if (robots || !isRobot) tell(who, deed);
}
