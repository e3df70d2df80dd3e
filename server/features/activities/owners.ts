import type { ActivityName } from '#rules/activities';
import type { Award } from '../../accounts/award';
import type { Player } from '../../Player';

/** What a feature answers for its activity to the messages that many pages share. */
interface Owner {
  /** What `ActivityInfo` tells the page; it goes out as JSON. */
  info?(player: Player): unknown;
  /** The highest bonus in per cent, which goes with it. */
  bonus?: number;
  /** Pays what `ActivityAward` asks for, or refuses. */
  award?(player: Player, id: number): { Info: Award[] };
  /** Nothing is left for the player: the page goes. */
  isDone?(player: Player): boolean;
}

export const owners = new Map<ActivityName, Owner>();

/** For a feature, when its module loads. */
export function ownActivity(name: ActivityName, owner: Owner): void {
  owners.set(name, owner);
}
