import { GreatFish } from '../../../proto/GreatFish';
import { isAmong, type RoomPlace } from '../../../proto/rooms';
import type { ActivityName } from '../../../src/data/activities';
import { kingsRooms } from '../../../src/data/dragonKing';
import { empressKinds, empressRooms } from '../../../src/data/empress';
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
