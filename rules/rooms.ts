/** A list of rooms: their kinds, each with its levels. A kind without levels stands for all of its rooms. */
export type Rooms = readonly (readonly [kind: string, ...levels: number[]])[];

/** The usual rooms of these levels, or of all levels. There are two kinds: the normal ones, and those for players of a campaign. */
export const usualRooms = (...levels: number[]): Rooms => [
  ['by', ...levels],
  ['cpl', ...levels],
];

/** The rooms in which newcomers begin. */
export const firstRooms = usualRooms(1);

/** The rooms with the dragon girl's wheels. */
export const girlsRooms = usualRooms(3);

/** The rooms in which fish drop soul stones. These call the sea king. */
export const wrathRooms = usualRooms(2);

/** The price of a private table, in the currency of its room, and the VIP level from which on it is free. */
export const privateTable = { fee: 100_000, freeFrom: 8 } as const;

export interface RoomPlace {
  GameName: string;
  Level: number;
}

/** Whether a room is one of the usual ones, which includes those for players of a campaign. */
export const isUsual = ({ GameName }: Partial<RoomPlace>): boolean => GameName === 'by' || GameName === 'cpl';

export function isAmong(rooms: Rooms, { GameName, Level = 0 }: Partial<RoomPlace>): boolean {
  return rooms.some(([kind, ...levels]) => kind === GameName && (levels.length === 0 || levels.includes(Level)));
}
