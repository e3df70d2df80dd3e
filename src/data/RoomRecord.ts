import type { GameServiceOption } from '../../.cache/proto/schema';
import { above } from '../GameUtils/above';
import { GameState, gamestate } from '../GameUtils/gamestate';
import { SocketMananger } from '../network/socket/SocketMananger';

/** A room, as the list of game servers has it, or a row of the table of rooms with its server's number. */
export type RoomInfo = Omit<GameServiceOption, 'GameType' | 'GameParameter' | 'NetIp'>;

/** What the client does once the player has left the room. */
export interface ExitState {
  /** "jump", or the kind of room to enter. */
  key: string;
  value: number;
  params: unknown[];
}

let room: RoomInfo | null = null;
let exitState: ExitState | null = null;
let autoBomb = 0;

const littleGames = ['deepsea', 'riches', 'bootybay', 'jewel'];

/** The room that the player has chosen last, and what follows when it is left. */
export class RoomRecord {
  /** For whoever chooses a room, before its scene is loaded. */
  static cacheRoomInfo(chosen: RoomInfo | null): void {
    room = chosen;
  }

  static getCacheRoomInfo(): RoomInfo | null {
    return room;
  }

  /** The usual rooms, of either family. */
  static isByOrCPL(): boolean {
    return room?.GameName === 'by' || room?.GameName === 'cpl';
  }

  static isLittleGame(): boolean {
    return littleGames.includes(room?.GameName ?? '');
  }

  /** Leaves the room for something else. The server is asked once; until it has answered, a later call changes what follows. */
  static setSendExitState(key: string | null, value = 1, ...params: unknown[]): void {
    exitState = key === null ? null : { key, value: value || 1, params };
    if (!exitState || !gamestate.chkCanSendInFishing()) return;
    gamestate.changeState(GameState.isexiting);
    SocketMananger.send('LogoutResp', {});
  }

  static getSendExitState(): ExitState | null {
    return exitState;
  }

  /** Whether bombs drop by themselves; 0 for no. */
  static autoUseBoom(): number {
    return autoBomb;
  }

  static setAutoUseBoom(value: number): void {
    autoBomb = value;
  }
}

Object.assign(above.room, {
  cached: RoomRecord.getCacheRoomInfo,
  isByOrCPL: RoomRecord.isByOrCPL,
  isLittleGame: RoomRecord.isLittleGame,
  clear: () => RoomRecord.cacheRoomInfo(null),
});
