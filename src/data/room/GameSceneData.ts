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

/** What the client knows of the room that it is in: who sits where, with what. Each group stands in its own file of this folder. */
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

  /** The player is in the room that some festivals play in, without its scene. */
  isSpecialLogin: false,

  /** The players by chair; null where nobody sits. */
  get playersInfo(): readonly (SeatPlayerInfo | null)[] {
    return state.players;
  },

  /** The answer to the login into the room. */
  get uData(): ResponseOf<'LoginResp'> | null {
    return state.login;
  },
};
