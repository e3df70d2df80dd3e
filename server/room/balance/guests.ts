import { GreatFish } from '../../../proto/GreatFish';
import { isAmong, type RoomPlace } from '../../../proto/rooms';
import { kingsRooms } from '../../../src/data/dragonKing';
import { empressKinds, empressRooms } from '../../../src/data/empress';

/** Bosses that come to a room at times of their own, not with its tides. */
export const guestsOf = (room: RoomPlace): number[] => [
  ...(isAmong(kingsRooms, room) ? [GreatFish.DragonKing] : []),
  ...(isAmong(empressRooms, room) ? Object.values(empressKinds) : []),
];
