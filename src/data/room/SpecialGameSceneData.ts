import { getServerType } from '#cfg/serverType';
import { clock, type TimerHandle } from '#engine/time/Clock';
import { GameState, gamestate } from '#GameUtils/gamestate';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { Ui } from '#GameUtils/ports/Ui';
import { observe } from '#network/message/observe';
import { SocketMananger } from '#network/socket/SocketMananger';
import type { ResponseOf } from '#proto/messages';
import { FuncCfg } from '../FuncCfg';
import { PlayerRecord } from '../PlayerRecord';
import { GameSceneData } from './GameSceneData';

/** The row of `CfgStart` for this room. */
const specialRoom = 10_000;
const serverOf = { 1: 99, 2: 199, 3: 199 };
/** How many milliseconds to wait for an answer. */
const patience = 8000;

/**
 * Logs the player in to the room that festivals and the season need, while their windows are open. This room has no scene. If a login or
 * logout is requested while the server's answer to the last one is still on its way, it is sent as soon as that answer has come.
 */
export class SpecialGameSceneData {
  private static isWanted = false;
  private static awaited: { answer: 'login' | 'logout'; timer: TimerHandle } | null = null;
  /** Functions to call when the player has left the room. */
  private static next: (() => void)[] = [];

  static init(): void {
    observe(this, 'SpecialLoginResp', (login) => {
      Ui.waiting(false);
      GameSceneData.cacheRoomInfo(FuncCfg.getFishExplain(specialRoom));
      GameSceneData.onLoginResp(login);
      GameSceneData.isSpecialLogin = true;
      this.answered();
    });
    observe(this, 'PlayerSitDown', (message) => GameSceneData.isSpecialLogin && GameSceneData.onPlayerSitDown(message));
    observe(this, 'GameScene', (scene) => GameSceneData.isSpecialLogin && GameSceneData.onReceiveData(scene));
    observe(this, 'LogoutResp', (message) => {
      if (this.awaited?.answer === 'logout') this.answered();
      else if (GameSceneData.isSpecialLogin) this.onLogoutResp(message);
      else if (gamestate.getstate() === GameState.notInFishing) takeHome(message);
    });
    // The seat was lost together with the old connection.
    observe(this, 'ClientSocketReconnected', () => {
      if (GameSceneData.isSpecialLogin) this.getUp();
      this.answered();
    });
  }

  static doLogin(): void {
    this.isWanted = true;
    this.step();
  }

  /** Leaves the room. `next` is called when the player has left it; at once, if they weren't in it. */
  static doLogOut(next?: () => void): void {
    this.isWanted = false;
    if (next) this.next.push(next);
    this.step();
  }

  /** Called when the login scene starts. An answer for the last player won't come, and what they wanted to do next must not happen. */
  static clear(): void {
    if (this.awaited) clock.cancel(this.awaited.timer);
    this.awaited = null;
    this.isWanted = false;
    this.next = [];
    if (GameSceneData.isSpecialLogin) this.getUp();
  }

  private static step(): void {
    if (this.awaited) return;
    if (this.isWanted && !GameSceneData.isSpecialLogin) {
      Ui.waiting(true);
      SocketMananger.send('SpecialLoginResp', { UserID: PlayerRecord.UserID(), ServerID: serverOf[getServerType()], AutoSit: true });
      this.await('login');
    } else if (!this.isWanted && GameSceneData.isSpecialLogin) {
      this.getUp();
      gamestate.changeState(GameState.isexiting);
      SocketMananger.send('LogoutResp', {});
      this.await('logout');
      // The connection has ended for good, so no answer will come. The player must not wait for it after the next login.
      if (!SocketMananger.loggedIn && !SocketMananger.isReconecting) this.answered();
    } else if (!this.isWanted) {
      for (const next of this.next.splice(0)) next();
    }
  }

  private static await(answer: 'login' | 'logout'): void {
    const giveUp = () => {
      this.isWanted = false;
      this.answered();
    };
    this.awaited = { answer, timer: clock.after(patience, giveUp) };
  }

  private static answered(): void {
    if (this.awaited) clock.cancel(this.awaited.timer);
    if (this.awaited?.answer === 'logout') gamestate.changeState(GameState.notInFishing);
    this.awaited = null;
    this.step();
  }

  /** The server has removed the player from the room. */
  private static onLogoutResp(balance: ResponseOf<'LogoutResp'>): void {
    this.isWanted = false;
    this.getUp();
    PlayerRecord.settle(balance);
    if (!GameSceneData.getSendExitState()) GameSceneData.setIsExitRoom(true);
  }

  /** Removes all data of that seat, because in the lobby only the player's own data count. */
  private static getUp(): void {
    GameSceneData.isSpecialLogin = false;
    gamestate.changeState(GameState.notInFishing);
    GameSceneData.clearPlayerData();
  }
}

/** Takes over the winnings of a seat that the player has given up from the lobby. */
function takeHome(balance: ResponseOf<'LogoutResp'>): void {
  PlayerRecord.settle(balance);
  LNotificationCenter.postNotification(NotifyKey.ON_UPDATE_USER_INFO);
}
