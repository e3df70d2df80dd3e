import type { GameScene, GameServiceOption } from '#cache/proto/schema';
import type { ResponseOf } from '#proto/messages';

/** A room: an entry in the server's list of rooms, or a row of the table of rooms with its server's number. */
export type RoomInfo = Omit<GameServiceOption, 'GameType' | 'GameParameter' | 'NetIp'>;

/** A chair at the table. The server numbers them from 0 to 3. It is null if the chair is unknown. */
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
  /** These three are set only for the player's own seat. The values of the other seats are in the scene. */
  MatchBullet: number;
  MatchScore: number;
  MatchIntegral: number;
  /** The level of the player's god of wealth, and whether he is activated. */
  CsLv?: number | undefined;
  CsStatus?: number | undefined;
  /** Bullets in the time temple. */
  TimeBulletCnt?: number;
  Hunter?: number;
  /** How many shots the laser cannon has left. */
  GameCounts?: number;
}

/** The scene that the server sent when the player came, with all changes since then. Its lists are indexed by chair. */
interface SceneRecord extends GameScene {
  wings: Record<number, number>;
}

/** Everything the client knows about the current room. Each file of this folder handles a part of it. */
export const state = {
  /** The room that the player has chosen last. */
  room: null as RoomInfo | null,
  /** The answer to the login to the room. */
  login: null as ResponseOf<'LoginResp'> | null,
  scene: null as SceneRecord | null,
  /** The players by chair, with null for empty chairs. */
  players: [null, null, null, null] as (SeatPlayerInfo | null)[],
};
