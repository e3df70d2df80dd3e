import { Mgr } from '#common/Mgr';
import { Alert } from '#common/windows/Alert';
import { RecodeData } from '#data/RecodeData';
import { GameSceneData } from '#data/room/GameSceneData';
import { StepPaymentData } from '#data/StepPaymentData';
import { UserConfigData } from '#data/UserConfigData';
import { UserData } from '#data/UserData';
import { guarded } from '#engine/report';
import { clock } from '#engine/time/Clock';
import { consoleLog } from '#GameUtils/consoleLog';
import { GameState, gamestate } from '#GameUtils/gamestate';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { observe } from '#network/message/observe';
import { SocketMananger } from '#network/socket/SocketMananger';
import { whenSceneRuns } from '#network/socket/whenSceneRuns';
import type { ResponseOf } from '#proto/messages';
import type { Room } from './parts';

/** How the player wants to enter. */
export interface EnterParams {
  UserID: number;
  ServerID: number;
  MatchType?: number;
  /** The cannon's multiple at the start. */
  BulletTimes?: number;
  /** The table that the player has chosen, if any. */
  TableID?: number;
}

/** The number that is sent to the statistics when the scene has arrived. */
const sceneCame = 152;
/** Milliseconds after which the player is led back to the lobby if the scene hasn't arrived. */
const patience = 8000;

/**
 * Leads the player into the room. It asks for a seat, and builds the room from the scene that the server then sends. The server may send
 * another scene at any time.
 */
export class Entrance {
  /** Whether a scene has been built. */
  isInside = false;
  private params: EnterParams | null = null;
  /** The time at which the scene was requested. Null if no scene is expected. */
  private awaited: number | null = null;

  /** `begin` ends everything that was still going on in the old scene. */
  constructor(
    private readonly room: Room,
    private readonly begin: () => void,
  ) {
    const { control, ui, ledger } = room;
    observe(control, 'LoginResp', (login) => this.onLoginResp(login));
    observe(control, 'PlayerSitDown', (message) => {
      // The server's balance already includes what was owed.
      for (const { ChairID } of message.Info) ledger.settle(ChairID ?? 0);
      GameSceneData.onPlayerSitDown(message);
      ui.onPlayerSitDown(message);
    });
    observe(control, 'GameScene', (scene) => this.onScneData(scene));
    // When the connection is restored, the client asks for its old seat.
    observe(control, 'ClientSocketConnected', () => this.expectScene());
    control.schedule(() => this.watch(), 1);
  }

  /** Asks for a seat. */
  enter(params: EnterParams): void {
    this.params = params;
    // The player has left another room for this one.
    if (gamestate.getstate() === GameState.isexiting) gamestate.changeState(GameState.notInFishing);
    for (const step of [NotifyKey.ON_GAME_RES_LOAD_SUCCESS, NotifyKey.ON_VIEW_FISH_SEND_DATA]) LNotificationCenter.postNotification(step);
    this.expectScene();
    // Otherwise windows that were to open in the lobby would open over the sea.
    StepPaymentData.clearTopupQuene();
    // The places of fish depend on the clock, and the device may have corrected its own since the login.
    SocketMananger.syncTime();
    const { UserID, ServerID, MatchType, TableID } = params;
    if (TableID === undefined || TableID === null)
      SocketMananger.send('LoginResp', { UserID, ServerID, AutoSit: true, MatchType: MatchType || 0 });
    else SocketMananger.send('PlayerSitDown', { TableID });
  }

  /** Leads the player back to the lobby if the server doesn't open the room. */
  private watch(): void {
    const isRefused = this.awaited !== null && SocketMananger.loggedIn && clock.now() - this.awaited > patience;
    // There may already be a message that says what is wrong, and leads the player on.
    if (!isRefused || Mgr.getWin4()) return;
    this.awaited = null;
    // The server may have given the player a seat all the same. Players who already had one give it up in the lobby.
    if (!gamestate.chkCanSendInFishing()) SocketMananger.send('LogoutResp', {});
    Mgr.showMain();
    whenSceneRuns(() => Alert.alertTxt('tip_37'));
  }

  private expectScene(): void {
    // There is no way back into a contest.
    if (!this.isInside || !GameSceneData.isRoom('match')) this.awaited = clock.now();
  }

  private onLoginResp(login: ResponseOf<'LoginResp'>): void {
    this.keepMultiple();
    this.room.ledger.settle();
    GameSceneData.onLoginResp(login);
    if (UserConfigData.findCfg('NewUserGoFish') !== 1 || !UserData.IsNew()) return;
    Mgr.showWin1('Win1newPlayer');
    UserData.set_is_new(false);
  }

  /** After a lost connection the player goes on with the same multiple as before. */
  private keepMultiple(): void {
    const own = GameSceneData.getUserChairId();
    if (this.params && this.isInside && own !== null) this.params.BulletTimes = GameSceneData.getPaoTimes(own);
  }

  /** Builds the room from the server's scene. */
  private onScneData(scene: ResponseOf<'GameScene'>): void {
    this.awaited = null;
    this.room.ledger.settle();
    GameSceneData.onReceiveData(scene);
    if (!this.params) return;
    RecodeData.sendRecodeById(sceneCame);
    consoleLog('场景初始化完成==========');
    // If one step fails, the player can still play.
    for (const step of this.steps) guarded('scene', step);
    this.isInside = true;
    LNotificationCenter.postNotification(NotifyKey.onSceneInited);
  }

  private readonly steps: readonly (() => void)[] = [
    () => this.begin(),
    () => GameSceneData.calcuteOffsetChair(),
    () => this.room.ui.onSceneInited(),
    () => this.askForPool(),
    () => this.room.scenery.chkMusic(),
    () => this.room.cannon.wear(),
    () => this.bringFish(),
    () => this.chooseMultiple(),
    () => this.room.items.resumeFreeze(),
  ];

  /** Adds the fish. Shells and pages outside of this repository are told how far the room has loaded. */
  private bringFish(): void {
    const fish = GameSceneData.getAllFishForRecover();
    LNotificationCenter.postNotification(NotifyKey.ON_LOADING_PROGRESS, fish.length + 1);
    this.room.fish.onSceneInited(fish, () => LNotificationCenter.postNotification(NotifyKey.ON_LOADING_COMPLETE));
  }

  private askForPool(): void {
    if (GameSceneData.isByOrCPL()) SocketMananger.send('PoolInfoResp', {});
  }

  private chooseMultiple(): void {
    const { params } = this;
    if (!params?.BulletTimes || !gamestate.chkCanSendInFishing()) return;
    SocketMananger.send('ChangeBulletTimes', { BulletTimes: params.BulletTimes });
    // If the server sends another scene later, the player may have chosen a lower multiple by then.
    params.BulletTimes = 0;
  }
}
