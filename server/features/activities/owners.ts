import type { ActivityName } from '#rules/activities';
import type { Award } from '../../accounts/award';
import type { Player } from '../../Player';

/** What a feature answers to the messages that many activities share. */
interface Owner {
  /** Returns what the page of the activity is told. It is sent as JSON. */
  info?(player: Player): unknown;
  /** The highest bonus that the page offers, in per cent. */
  bonus?: number;
  /** Pays the reward that the player claims, or throws. */
  award?(player: Player, id: number): { Info: Award[] };
  /** Whether nothing is left for the player. Clients then hide the page. */
  isDone?(player: Player): boolean;
}

export const owners = new Map<ActivityName, Owner>();

/** To be called by a feature when its module loads. */
export function ownActivity(name: ActivityName, owner: Owner): void {
  owners.set(name, owner);
}
