import type { ActivityName } from '#rules/activities';
import { kingsRooms } from '#rules/dragonKing';
import { empressKinds, empressRooms } from '#rules/empress';
import { GreatFish } from '#rules/GreatFish';
import { isAmong, type RoomPlace } from '#rules/rooms';
import { feasts } from './tables';

/** The kinds that come to a room in addition to its own while festivals run. */
export function visitorsOf(room: Partial<RoomPlace>, runs: (feast: ActivityName) => boolean = () => true) {
  const here = feasts.filter(({ during, rooms }) => isAmong(rooms, room) && runs(during));
  return { game: here.flatMap(({ game = [] }) => game), boss: here.flatMap(({ boss = [] }) => boss) };
}

/** Bosses that come to a room at certain times, and that `Tides` doesn't send. */
export const guestsOf = (room: RoomPlace): number[] => [
  ...(isAmong(kingsRooms, room) ? [GreatFish.DragonKing] : []),
  ...(isAmong(empressRooms, room) ? Object.values(empressKinds) : []),
];
