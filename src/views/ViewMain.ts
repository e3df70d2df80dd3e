import { LoadRes } from '#cfg/LoadRes';
import type { ComHeadItem } from '#common/items/ComHeadItem';
import { Mgr } from '#common/Mgr';
import { isIdle } from '#common/navigation/handOver';
import { leaveWindow } from '#common/navigation/wayBack';
import { RedPointManager } from '#common/redPoints/RedPointManager';
import { UtilFunc } from '#common/UtilFunc';
import { FunSwitchManager } from '#common/windows/FunSwitchManager';
import { SceneBase } from '#common/windows/SceneBase';
import { BagData } from '#data/BagData';
import { RecodeData } from '#data/RecodeData';
import { GameSceneData } from '#data/room/GameSceneData';
import { StepPaymentData } from '#data/StepPaymentData';
import { UserConfigData } from '#data/UserConfigData';
import { UserData } from '#data/UserData';
import { assets } from '#engine/assets/Assets';
import { host } from '#engine/host/Host';
import { startScreen } from '#engine/host/startScreen';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { AudioManager } from '#GameUtils/AudioManager';
import { G } from '#GameUtils/G';
import { GameState, gamestate } from '#GameUtils/gamestate';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { fullNumber } from '#GameUtils/numbers';
import { observe } from '#network/message/observe';
import { SocketMananger } from '#network/socket/SocketMananger';
import { SDKManager } from '#platform/SDKManager';
import { preloadRoom } from './fishing/room/preload';
import { askForLobby } from './lobby/askForLobby';
import { claimCards } from './lobby/claimCards';
import { greet, greetDay } from './lobby/greet';
import type { ItemHallBtn } from './lobby/ItemHallBtn';
import { ItemInfoHallBtn } from './lobby/ItemInfoHallBtn';
import { NewPlayerTaskBtn } from './lobby/NewPlayerTaskBtn';

/** Seconds until the table of buttons is requested again, seconds between further requests, and the greatest number of these. */
const [askSoon, askAgain, askings] = [1, 4, 10];

/** The lobby: the harbour town from which the player sets out. */
export class ViewMain extends SceneBase {
  readonly headIcon!: ComHeadItem;
  readonly nameLabel!: Label;
  readonly labVip!: Label;
  /** Shown to players without a VIP level. */
  readonly nodeVipZero!: Node;
  readonly coinLabel!: Label;
  readonly labDiamond!: Label;
  /** Shows the number of lottery tickets. */
  readonly cashLabel!: Label;
  readonly menuNode!: Node;
  /** The bars of buttons. */
  readonly hallBtnControl!: ItemHallBtn;

  private vip = UserData.VipLevel();
  /** Whether the server has growth funds for the player. */
  private hasFunds = true;

  override onLoad(): void {
    // Players also come here from a small game, or from a room that can't be restored. Its server still has to be told that they left.
    if (gamestate.chkCanSendInFishing()) SocketMananger.send('LogoutResp', {});
    gamestate.changeState(GameState.notInFishing);
    // Nor has anything removed the data of that room, for example if the player had to log in again.
    GameSceneData.clearPlayerData();
    this.updatePlayerInfo();
    // Sounds that a room has started end with it.
    AudioManager.stopEffect();
    AudioManager.music(AudioManager.GAME_SFX.dating);
    observe(this, 'GiftInfo', ({ Lottery = 0 }) => {
      UserData.setLottery(Lottery);
      this.updatePlayerInfo();
    });
    observe(this, 'ClientSocketReconnected', () => {
      SocketMananger.send('GiftInfo');
      SocketMananger.syncTime();
      // Midnight may have passed while the connection was lost.
      this.beginDay();
    });
    SocketMananger.send('GiftInfo');
    this.hallBtnControl.btnsInit();
    // On a slow connection the lobby may be shown before the table of buttons has arrived, or the request may have been given up.
    if (!this.hallBtnControl.isBuilt) this.schedule(this.askForButtons, askAgain, askings, askSoon);
    LNotificationCenter.addObserver(this, G.NotifyKey.hallButtonsArrived, () => {
      if (this.hallBtnControl.isBuilt) return;
      this.hallBtnControl.btnsInit();
      this.dressButtons();
    });
  }

  /** From now on the device's back button closes the window instead of leaving the game. */
  override showWin(...window: Parameters<SceneBase['showWin']>): void {
    host.holdBack();
    super.showWin(...window);
  }

  override onEnable(): void {
    SocketMananger.syncTime();
    LNotificationCenter.addObserver(this, G.NotifyKey.ON_GAME_EXIT, () => {
      const isUsed = leaveWindow();
      // Another window may be open below the closed one, or may have opened since.
      if (!isIdle()) host.holdBack();
      // The back button was reserved for a window that the player has closed in another way.
      else if (!isUsed) host.goBack();
    });
    this.askForRewards();
    LNotificationCenter.addObserver(this, G.NotifyKey.ON_UPDATE_USER_INFO, this.updatePlayerInfo);
    LNotificationCenter.addObserver(this, G.NotifyKey.ON_BAG_BOX_OPEN, this.showChests);
    LNotificationCenter.addObserver(this, G.NotifyKey.ON_CURRENCY_RECHARGE_SUCCESS, () => {
      // A new card pays its first day at once, and a new growth fund its first steps.
      claimCards();
      this.askForRewards();
    });
    LNotificationCenter.addObserver(this, G.NotifyKey.InterDayRefesh, this.beginDay);
    this.dressButtons();
    observe(this, 'GrowthfundInfoResp', ({ Info }) => {
      this.hasFunds = Info.length > 0;
      this.showFunds();
    });
    const { EnterMainFunc } = UtilFunc;
    UtilFunc.EnterMainFunc = null;
    EnterMainFunc?.();
    StepPaymentData.clearTopupQuene();
  }

  override start(): void {
    greet(this);
    startScreen.after(prepareRoom);
    SDKManager.dateReport({ sdkName: 'jjw', type: 'viewMain' });
    SDKManager.syncGameScene();
    SDKManager.compensationOrder();
  }

  /** Opens the player's profile. */
  onBag(): void {
    Mgr.showWin1('Win1UserInfo');
    RecodeData.sendRecodeById(36);
  }

  /** Opens or closes the menu. */
  onSetting(): void {
    this.menuNode.active = !this.menuNode.active;
  }

  onSet(): void {
    this.menuNode.active = false;
    Mgr.showWin1('Win1Setting');
    RecodeData.sendRecodeById(41);
  }

  onService(): void {
    this.menuNode.active = false;
    Mgr.showWin1('Win1Question');
    RecodeData.sendRecodeById(43);
  }

  realName(): void {
    this.menuNode.active = false;
    Mgr.showRealNameWin();
  }

  backTologin(): void {
    RecodeData.sendRecodeById(42);
    SDKManager.playerLoginOut();
  }

  onClickDownBtn(): void {
    Mgr.showDownApk();
  }

  onMatchBtnClicked(): void {
    if (UserData.Cannon() < 100) Mgr.alertTxt('tip_27');
    else if (UserData.VipLevel() < UserConfigData.findCfg('matchSwitchVip')) Mgr.alertTxt('tip_28');
    else {
      Mgr.showMatch();
      RecodeData.sendRecodeById(60);
    }
  }

  btnQuickGame(): void {
    RecodeData.sendRecodeById(59);
    Mgr.quickGame();
  }

  /** Requests the tasks, the growth funds and the gifts of the VIP levels. The answers light their red points. */
  private askForRewards(): void {
    for (const question of ['TaskInfo', 'WeekTaskInfoResp', 'GrowthfundInfoResp', 'VipGiftRecordResp'] as const)
      SocketMananger.send(question);
  }

  /** Requests what a new day brings, as after a login. Without a connection this is done when it is restored. */
  private beginDay(): void {
    if (!SocketMananger.loggedIn) return;
    this.askForRewards();
    askForLobby();
    greetDay(this);
  }

  private readonly askForButtons = (): void => {
    if (!this.hallBtnControl.isBuilt) LoadRes.get_controll();
  };

  /** Adds what only some of the buttons have. */
  private dressButtons(): void {
    RedPointManager.onSetItemRedIcon(this.hallBtnControl.getBtnNodeByNodeName('goldBtn'), 'freeBtn');
    this.hallBtnControl.getBtnNodeByNodeName('newPlayerTaskBtn')?.addComponent(NewPlayerTaskBtn);
    this.showChests(BagData.hasChests());
    this.showFunds();
  }

  private showFunds(): void {
    const button = this.hallBtnControl.getBtnNodeByNodeName('growBtn')?.getComponent(ItemInfoHallBtn);
    button?.showIf(this.hasFunds && FunSwitchManager.getSwitchState('growfundVIP'));
  }

  /** Lights the bag's red point if there are treasure chests in it. */
  private showChests(are: boolean): void {
    const point = this.hallBtnControl.getBtnNodeByNodeName('bagBtn')?.getChildByName('spRedPoint');
    if (point) point.active = are;
  }

  private updatePlayerInfo(): void {
    const vip = UserData.VipLevel();
    // Each VIP level has a gift. The answer lights its red point.
    if (vip !== this.vip) SocketMananger.send('VipGiftRecordResp');
    this.vip = vip;
    this.headIcon.setHead(UserData.FaceID());
    this.nameLabel.string = UserData.NickName();
    this.nodeVipZero.active = vip === 0;
    this.labVip.string = `VIP${vip}`;
    write(this.coinLabel, UserData.Score());
    write(this.labDiamond, UserData.Diamond());
    write(this.cashLabel, UserData.Lottery());
  }
}

/** Loads the room that the quick start leads to while the player looks around in the lobby. */
function prepareRoom(): void {
  assets.preload('prefab', 'scene/ViewFishing');
  // What can't be loaded now is requested again on the way to the room.
  preloadRoom(Mgr.suitedRoom() ?? {}).catch(() => {});
}

function write(label: Label, amount: number): void {
  label.string = fullNumber(amount);
}
