/** Which rooms have something: their kinds, each with its levels. A kind alone stands for all of its rooms. */
export type Rooms = readonly (readonly [kind: string, ...levels: number[]])[];

/** Both families of usual rooms: those of these levels, or all of them. */
export const usualRooms = (...levels: number[]): Rooms => [
  ['by', ...levels],
  ['cpl', ...levels],
];

/** Where newcomers begin. */
export const firstRooms = usualRooms(1);

/** Where the dragon girl's wheels turn. */
export const girlsRooms = usualRooms(3);

/** Where soul stones fall, which call the sea king. */
export const wrathRooms = usualRooms(2);

/** What a private table costs, in the money of its room, and the VIP level from which on it costs nothing. */
export const privateTable = { fee: 100_000, freeFrom: 8 } as const;

export interface RoomPlace {
  GameName: string;
  Level: number;
}

/** It is one of the usual rooms, of either family. */
export const isUsual = ({ GameName }: Partial<RoomPlace>): boolean => GameName === 'by' || GameName === 'cpl';

export function isAmong(rooms: Rooms, { GameName, Level = 0 }: Partial<RoomPlace>): boolean {
  return rooms.some(([kind, ...levels]) => kind === GameName && (levels.length === 0 || levels.includes(Level)));
}
