import type { ActivityName } from '#rules/activities';
import { spend } from '../../../accounts/award';
import { calendarOf } from '../../../calendar';
import { tellDeed } from '../../../deeds';
import type { Player } from '../../../Player';

/** Something that may be drawn. Twice as often: twice the chance. */
export interface Chance {
  readonly often: number;
}

interface Cost {
  readonly item: number;
  readonly count: number;
}

/** Takes what the draws of an activity cost, and answers what they bring; nothing if the player has too little, or it is over. */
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
