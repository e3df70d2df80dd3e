import type { ActivityName } from '#rules/activities';
import { kingsRooms } from '#rules/dragonKing';
import { empressKinds, empressRooms } from '#rules/empress';
import { GreatFish } from '#rules/GreatFish';
import { isAmong, type RoomPlace } from '#rules/rooms';
import { feasts } from './tables';

/** Who comes besides those who live there, because of feasts that run. */
export function visitorsOf(room: Partial<RoomPlace>, runs: (feast: ActivityName) => boolean = () => true) {
  const here = feasts.filter(({ during, rooms }) => isAmong(rooms, room) && runs(during));
  return { game: here.flatMap(({ game = [] }) => game), boss: here.flatMap(({ boss = [] }) => boss) };
}

/** Bosses that come to a room at times of their own, not with its tides. */
export const guestsOf = (room: RoomPlace): number[] => [
  ...(isAmong(kingsRooms, room) ? [GreatFish.DragonKing] : []),
  ...(isAmong(empressRooms, room) ? Object.values(empressKinds) : []),
];
