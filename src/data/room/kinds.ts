import { isAmong, isUsual, type Rooms } from '#rules/rooms';
import { type RoomInfo, state } from './state';

/** The lowest multiple of the second temple. */
const templeMultiple = 5000;

const littleGames = ['deepsea', 'riches', 'bootybay', 'jewel'];
const fourCannons = ['boss', 'by', 'cpl', 'gbf', 'temple', 'ycc', 'hunter', 'captain', 'match'];

/** Sets the room that the player is about to enter, before its scene loads. */
export function cacheRoomInfo(chosen: RoomInfo | null): void {
  state.room = chosen;
}

export function getCacheRoomInfo(): RoomInfo | null {
  return state.room;
}

/** Whether the player is in a room of this kind and, if given, this level. */
export function isRoom(kind: string, level?: number): boolean {
  return state.room?.GameName === kind && (level === undefined || state.room.Level === level);
}

/** Whether the player's room belongs to a group of rooms. */
export function isIn(rooms: Rooms): boolean {
  return isAmong(rooms, state.room ?? {});
}

/** Whether this is one of the usual rooms, also of those for a campaign. */
export function isByOrCPL(): boolean {
  return isUsual(state.room ?? {});
}

export function isLittleGame(): boolean {
  return littleGames.includes(state.room?.GameName ?? '');
}

/** Whether four players fire in this room. */
export function chkIs4Pao(): boolean {
  return fourCannons.includes(state.room?.GameName ?? '');
}

/** Whether this is the time temple, where shots cost bullets instead of gold. */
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
