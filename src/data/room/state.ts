import type { ResponseOf } from '#proto/messages';
import type { GameScene, GameServiceOption } from '../../../.cache/proto/schema';

/** A room, as the list of game servers has it, or a row of the table of rooms with its server's number. */
export type RoomInfo = Omit<GameServiceOption, 'GameType' | 'GameParameter' | 'NetIp'>;

/** A chair at the table, 0 to 3, as the server numbers them; null where nobody knows one. */
export type Chair = number | null | undefined;

/** A player at the table. */
export interface SeatPlayerInfo {
  ChairID: number;
  UserID: number;
  NickName: string;
  Level: number;
  FaceID: number;
  FaceUrl: string;
  VipLevel: number;
  Experience: number;
  /** Gold. */
  Score: number;
  /** Lottery tickets. */
  Lottery: number;
  Diamond: number;
  Status: number;
  /** The own seat's; those of the others stand in the scene. */
  MatchBullet: number;
  MatchScore: number;
  MatchIntegral: number;
  /** Level of the god of wealth, and whether it is active. */
  CsLv?: number | undefined;
  CsStatus?: number | undefined;
  /** Bullets of the time temple. */
  TimeBulletCnt?: number;
  Hunter?: number;
  /** Shots left for the laser cannon. */
  GameCounts?: number;
}

/** The scene as the server told it when the player came, kept up to date. Its lists go by chair. */
interface SceneRecord extends GameScene {
  wings: Record<number, number>;
}

/** What the client knows of the room that it is in. Each file of this folder looks after a part of it. */
export const state = {
  /** The room that the player has chosen last. */
  room: null as RoomInfo | null,
  /** The answer to the login into it. */
  login: null as ResponseOf<'LoginResp'> | null,
  scene: null as SceneRecord | null,
  /** By chair; null where nobody sits. */
  players: [null, null, null, null] as (SeatPlayerInfo | null)[],
};
