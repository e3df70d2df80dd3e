import type { Award } from '../../accounts/award';
import { drops, isRoom, type Kind } from '../balance/tables';
import type { Dice } from '../Dice';
import type { Room } from '../rooms';

/** What falls from a catch, measured by the player's highest multiple: a tenth of it brings a tenth. */
export function dropsOf(kind: Kind, worth: number, price: number, highest: number, room: Room, dice: Dice): Award[] {
  return drops.flatMap(({ items, each, coins, kinds, rooms }) => {
    if (kinds && !kinds.includes(kind.kind)) return [];
    if (rooms && !isRoom(rooms, room.GameName, room.Level)) return [];
    const count = coins ? (worth * price) / coins : ((worth / (each ?? Number.POSITIVE_INFINITY)) * price) / highest;
    const Counts = Math.floor(count + dice.random());
    const ID = dice.pick(items);
    return ID !== undefined && Counts > 0 ? [{ ID, Counts }] : [];
  });
}
