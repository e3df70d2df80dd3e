import type { ActivityName } from '#rules/activities';
import { spend } from '../../../accounts/award';
import { calendarOf } from '../../../calendar';
import { tellDeed } from '../../../deeds';
import type { Player } from '../../../Player';

/** Something that can be drawn. If `often` is twice as high, it is drawn twice as often. */
export interface Chance {
  readonly often: number;
}

interface Cost {
  readonly item: number;
  readonly count: number;
}

/** Pays for draws in an activity, and returns what they bring. Undefined if the player has too little, or the activity is over. */
export function draw<Prize extends Chance>(
  player: Player,
  where: ActivityName,
  { item, count }: Cost,
  times: number,
  prizes: readonly Prize[],
): Prize[] | undefined {
  if (!calendarOf(player.clock).isOpen(where) || !spend(player.account, { ID: item, Counts: count })) return undefined;
  tellDeed(player, { what: 'draw', where, count: times });
  return Array.from({ length: times }, () => player.dice.weigh(prizes, ({ often }) => often)).filter((prize) => prize !== undefined);
}
