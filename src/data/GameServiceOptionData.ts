import type { GameServiceOption } from '#cache/proto/schema';
import { HttpManager } from '#network/http/HttpManager';
import { observe } from '#network/message/observe';
import type { ResponseOf } from '#proto/messages';
import { copyForPlayer } from './FuncCfg';

/** The number of levels for each kind of room. For the copies of the kind "by", the server goes on counting: 5 to 8 and 9 to 12. */
const levels = 4;

/** The game servers that the player may enter. The server sends them at the login. */
export class GameServiceOptionData {
  /** The servers, sorted by their numbers. */
  private static servers: GameServiceOption[] = [];

  static init(): void {
    observe(this, 'GameServerInfoResp', this.onReceiveData);
  }

  static onReceiveData({ Options }: ResponseOf<'GameServerInfoResp'>): void {
    this.servers = Options.map((server) => ({ ...server, Level: plainLevel(server.Level) }));
    this.servers.sort((a, b) => (a.ServerID ?? 0) - (b.ServerID ?? 0));
  }

  /** The server of a room for this player. Rooms of the kind "by" have three servers for each level, like their rows in `CfgStart`. */
  static getSerConf(kind: string, level: number): GameServiceOption | null {
    return this.copies(kind, level)[kind === 'by' ? copyForPlayer() : 0] ?? null;
  }

  /** The first server of a room, no matter which player it is for. */
  static getSerConfByNoChange(kind: string, level: number): GameServiceOption | null {
    return this.copies(kind, level)[0] ?? null;
  }

  /** Reports a problem with the list, together with the list itself. */
  static ossUpLoadError(text: string): void {
    HttpManager.ossUpLoadError([text, ...this.servers.map(({ GameName, ServerID }) => `${GameName}_${ServerID}`)]);
  }

  private static copies(kind: string, level: number): GameServiceOption[] {
    return this.servers.filter((server) => server.GameName === kind && server.Level === level);
  }
}

function plainLevel(level = 0): number {
  return level > 2 * levels ? level - 2 * levels : level > levels ? level - levels : level;
}
