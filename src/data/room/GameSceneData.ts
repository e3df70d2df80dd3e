import type { ResponseOf } from '#proto/messages';
import { AutoDefine } from '#rules/room/AutoDefine';
import * as bombHeads from './bombHeads';
import * as buffs from './buffs';
import * as cannons from './cannons';
import * as chat from './chat';
import * as keepsakes from './keepsakes';
import * as kinds from './kinds';
import * as leaving from './leaving';
import * as marks from './marks';
import * as messages from './messages';
import * as offers from './offers';
import * as savedCatches from './savedCatches';
import * as scene from './scene';
import * as seats from './seats';
import * as specialGames from './specialGames';
import { type SeatPlayerInfo, state } from './state';
import * as viewChairs from './viewChairs';

/** Everything the client knows about the current room: who sits where, and what they have. Each file of this folder has a part of it. */
export const GameSceneData = {
  ...bombHeads,
  ...buffs,
  ...cannons,
  ...chat,
  ...keepsakes,
  ...kinds,
  ...leaving,
  ...marks,
  ...messages,
  ...offers,
  ...savedCatches,
  ...scene,
  ...seats,
  ...specialGames,
  ...viewChairs,
  AutoDefine,

  /** Whether the player is logged in to the festivals' room, which has no scene. */
  isSpecialLogin: false,

  /** The players by chair, with null for empty chairs. */
  get playersInfo(): readonly (SeatPlayerInfo | null)[] {
    return state.players;
  },

  /** The answer to the login to the room. */
  get uData(): ResponseOf<'LoginResp'> | null {
    return state.login;
  },
};
