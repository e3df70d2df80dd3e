import type { ResponseOf } from '../../../proto/messages';
import { Func } from '../../GameUtils/Func';
import { GameState, gamestate } from '../../GameUtils/gamestate';
import { Ui } from '../../GameUtils/ports/Ui';
import { observe } from '../../network/message/observe';
import { SocketMananger } from '../../network/socket/SocketMananger';
import { FuncCfg } from '../FuncCfg';
import { PlayerRecord } from '../PlayerRecord';
import { GameSceneData } from './GameSceneData';

/** The row of `CfgStart` that stands for it. */
const specialRoom = 10_000;
const serverOf = { 1: 99, 2: 199, 3: 199 };

/** Seats the player in the room that festivals and the season play in, while their windows are open. It has no scene. */
export class SpecialGameSceneData {
  static init(): void {
    observe(this, 'SpecialLoginResp', (login) => {
      Ui.waiting(false);
      GameSceneData.onLoginResp(login);
      GameSceneData.isSpecialLogin = true;
    });
    observe(this, 'PlayerSitDown', (message) => GameSceneData.isSpecialLogin && GameSceneData.onPlayerSitDown(message));
    observe(this, 'GameScene', (scene) => GameSceneData.isSpecialLogin && GameSceneData.onReceiveData(scene));
    observe(this, 'LogoutResp', (message) => GameSceneData.isSpecialLogin && this.onLogoutResp(message));
  }

  static doLogin(): void {
    Ui.waiting(true);
    GameSceneData.cacheRoomInfo(FuncCfg.getFishExplain(specialRoom));
    SocketMananger.send('SpecialLoginResp', { UserID: PlayerRecord.UserID(), ServerID: serverOf[Func.getServerType()], AutoSit: true });
  }

  static doLogOut(): void {
    if (!GameSceneData.isSpecialLogin) return;
    gamestate.changeState(GameState.isexiting);
    GameSceneData.isSpecialLogin = false;
    SocketMananger.send('LogoutResp', {});
  }

  /** The server has put the player out. */
  private static onLogoutResp(balance: ResponseOf<'LogoutResp'>): void {
    GameSceneData.isSpecialLogin = false;
    PlayerRecord.settle(balance);
    if (GameSceneData.getSendExitState()) GameSceneData.clearPlayerData();
    else GameSceneData.setIsExitRoom(true);
  }
}
