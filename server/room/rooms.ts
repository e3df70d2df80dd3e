import { isAmong } from '#rules/rooms';
import type { RoomRow } from '#rules/Tables';
import { table } from '../tables';
import { rooms, type Room as SeaOfRoom } from './balance/tables';

/** A room that the lobby offers. */
export interface Room
  extends Pick<RoomRow, 'GameName' | 'Level' | 'MinCannon' | 'MaxCannon' | 'MinScoreLimit' | 'MaxScoreLimit' | 'MinVipLimit'> {
  id: number;
  /** Which fish live in its sea. */
  sea: SeaOfRoom;
}

/** Contests and small games have rules that this server doesn't know. Nobody may play them as an ordinary sea. */
const closed = ['match', 'riches', 'deepsea', 'bootybay', 'jewel', 'mouse', 'hunter', 'captain', 'bosspk'];

export function isOpen({ GameName }: Pick<RoomRow, 'GameName'>): boolean {
  return !closed.includes(GameName);
}

/** Finds the open room with that id. Clients call it the id of a server. */
export function findRoom(id: number | undefined): Room | undefined {
  const row = table('CfgStart').find((room) => isOpen(room) && (room.ServerIDA === id || room.ServerIDB === id));
  const sea = row && rooms.find((room) => isAmong(room.rooms, row));
  return sea && { ...row, id: row.ServerIDA, sea };
}
