import type { Account } from './accounts/Account';
import type { Room } from './room/rooms';

/** Something that a player has done and that features may reward. */
export type Deed =
  | { readonly what: 'enter' }
  /** A fish was caught in a room; `worth` is how many times its price the shot has won. */
  | {
      readonly what: 'catch';
      readonly room: Room;
      readonly kind: number;
      readonly isBoss: boolean;
      readonly price: number;
      readonly worth: number;
    }
  | { readonly what: 'fire'; readonly room: Room; readonly bullets: number; readonly gold: number }
  | { readonly what: 'useItem'; readonly item: number }
  /** Goods were paid for. */
  | { readonly what: 'buy'; readonly goods: number };

/** `now`: milliseconds on the server's clock. */
type Follower = (account: Account, deed: Deed, now: number) => void;

const followers: Follower[] = [];

/** For a feature, when its module loads. It keeps what it counts with the account. */
export function followDeeds(follower: Follower): void {
  followers.push(follower);
}

export function tellDeed(account: Account, deed: Deed, now: number): void {
  for (const follower of followers) follower(account, deed, now);
}
