import { isAmong, isUsual, type Rooms } from '#rules/rooms';
import { type RoomInfo, state } from './state';

/** The lowest multiple of the second temple. */
const templeMultiple = 5000;

const littleGames = ['deepsea', 'riches', 'bootybay', 'jewel'];
const fourCannons = ['boss', 'by', 'cpl', 'gbf', 'temple', 'ycc', 'hunter', 'captain', 'match'];

/** For whoever chooses a room, before its scene is loaded. */
export function cacheRoomInfo(chosen: RoomInfo | null): void {
  state.room = chosen;
}

export function getCacheRoomInfo(): RoomInfo | null {
  return state.room;
}

/** Whether the room is of that kind, and of that level if one is given. */
export function isRoom(kind: string, level?: number): boolean {
  return state.room?.GameName === kind && (level === undefined || state.room.Level === level);
}

/** Whether the room is one of those that have something. */
export function isIn(rooms: Rooms): boolean {
  return isAmong(rooms, state.room ?? {});
}

/** The usual rooms, of either family. */
export function isByOrCPL(): boolean {
  return isUsual(state.room ?? {});
}

export function isLittleGame(): boolean {
  return littleGames.includes(state.room?.GameName ?? '');
}

/** Four players fire there. */
export function chkIs4Pao(): boolean {
  return fourCannons.includes(state.room?.GameName ?? '');
}

/** The time temple, where bullets are counted and gold is not spent. */
export function isTimeTemple(): boolean {
  return isRoom('temple', 1);
}

/** The room's lowest multiple. */
export function getMinCannon(): number | undefined {
  return isRoom('temple', 2) ? templeMultiple : state.room?.MinCannon;
}

export function getMaxCannon(): number | undefined {
  return state.room?.MaxCannon;
}
