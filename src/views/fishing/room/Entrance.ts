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
import { gamestate } from '#GameUtils/gamestate';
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
  /** The multiple to begin with. */
  BulletTimes?: number;
  /** A table that the player has chosen. */
  TableID?: number;
}

/** The tracking point of a scene that has come. */
const sceneCame = 152;
/** Milliseconds in which a server that has a seat tells the scene. */
const patience = 8000;

/** The player's way into the room: a seat is asked for, and the room is built from the scene that the server tells then. It may tell one at any time. */
export class Entrance {
  /** A scene has been built. */
  isInside = false;
  private params: EnterParams | null = null;
  /** Since when the scene is awaited. */
  private awaited: number | null = null;

  /** `begin` ends whatever ran in the scene before. */
  constructor(
    private readonly room: Room,
    private readonly begin: () => void,
  ) {
    const { control, ui, ledger } = room;
    observe(control, 'LoginResp', (login) => this.onLoginResp(login));
    observe(control, 'PlayerSitDown', (message) => {
      // A balance that is told has what was owed before in it.
      for (const { ChairID } of message.Info) ledger.settle(ChairID ?? 0);
      GameSceneData.onPlayerSitDown(message);
      ui.onPlayerSitDown(message);
    });
    observe(control, 'GameScene', (scene) => this.onScneData(scene));
    // A restored connection asks for the seat of before.
    observe(control, 'ClientSocketConnected', () => this.await());
    control.schedule(() => this.watch(), 1);
  }

  /** Asks for a seat. */
  enter(params: EnterParams): void {
    this.params = params;
    for (const step of [NotifyKey.ON_GAME_RES_LOAD_SUCCESS, NotifyKey.ON_VIEW_FISH_SEND_DATA]) LNotificationCenter.postNotification(step);
    this.await();
    // What the lobby still wanted to show would come over the sea.
    StepPaymentData.clearTopupQuene();
    // Fish are where the clock says, and the device may have put its own right in the lobby.
    SocketMananger.syncTime();
    const { UserID, ServerID, MatchType, TableID } = params;
    if (TableID === undefined || TableID === null)
      SocketMananger.send('LoginResp', { UserID, ServerID, AutoSit: true, MatchType: MatchType || 0 });
    else SocketMananger.send('PlayerSitDown', { TableID });
  }

  /** Now and then: leads out of a room that the server doesn't open. */
  private watch(): void {
    const isRefused = this.awaited !== null && SocketMananger.loggedIn && clock.now() - this.awaited > patience;
    // A dialog may say already what is wrong, and where it leads.
    if (!isRefused || Mgr.getWin4()) return;
    this.awaited = null;
    Mgr.showMain();
    whenSceneRuns(() => Alert.alertTxt('tip_37'));
  }

  private await(): void {
    // Nobody comes back into a contest.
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

  /** Who comes back after a lost connection goes on with the multiple of before. */
  private keepMultiple(): void {
    const own = GameSceneData.getUserChairId();
    if (this.params && this.isInside && own !== null) this.params.BulletTimes = GameSceneData.getPaoTimes(own);
  }

  /** Builds the room from the server's scene, whatever was there before. */
  private onScneData(scene: ResponseOf<'GameScene'>): void {
    this.awaited = null;
    this.room.ledger.settle();
    GameSceneData.onReceiveData(scene);
    if (!this.params) return;
    RecodeData.sendRecodeById(sceneCame);
    consoleLog('场景初始化完成==========');
    // A part that fails must not keep the player from playing.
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

  /** Shells and pages outside hear how far the room is. */
  private bringFish(): void {
    const fish = GameSceneData.getAllFishForRecover();
    LNotificationCenter.postNotification(NotifyKey.ON_LOADING_PROGRESS, fish.length + 1);
    this.room.fish.onSceneInited(fish, () => LNotificationCenter.postNotification(NotifyKey.ON_LOADING_COMPLETE));
  }

  private askForPool(): void {
    if (GameSceneData.isByOrCPL()) SocketMananger.send('PoolInfoResp', {});
  }

  private chooseMultiple(): void {
    const BulletTimes = this.params?.BulletTimes;
    if (BulletTimes && gamestate.chkCanSendInFishing()) SocketMananger.send('ChangeBulletTimes', { BulletTimes });
  }
}
