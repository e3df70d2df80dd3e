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
import { NewPlayerTaskBtn } from './lobby/NewPlayerTaskBtn';

/** Seconds until the buttons are asked for again, seconds between two more requests, and how many these are. */
const [askSoon, askAgain, askings] = [1, 4, 10];

/** The lobby: the harbour town from which the player sets out. */
export class ViewMain extends SceneBase {
  readonly headIcon!: ComHeadItem;
  readonly nameLabel!: Label;
  readonly labVip!: Label;
  /** For whoever has no VIP level yet. */
  readonly nodeVipZero!: Node;
  readonly coinLabel!: Label;
  readonly labDiamond!: Label;
  /** Lottery tickets. */
  readonly cashLabel!: Label;
  readonly menuNode!: Node;
  /** The bars of buttons. */
  readonly hallBtnControl!: ItemHallBtn;

  private vip = -1;

  override onLoad(): void {
    // A room that can't be entered again, or a small game, leads here without the room's own farewell.
    if (gamestate.chkCanSendInFishing()) SocketMananger.send('LogoutResp', {});
    gamestate.changeState(GameState.notInFishing);
    this.updatePlayerInfo();
    // What a room had begun to tell ends with it.
    AudioManager.stopEffect();
    AudioManager.music(AudioManager.GAME_SFX.dating);
    observe(this, 'GiftInfo', ({ Lottery = 0 }) => {
      UserData.setLottery(Lottery);
      this.updatePlayerInfo();
    });
    observe(this, 'ClientSocketReconnected', () => {
      SocketMananger.send('GiftInfo');
      SocketMananger.syncTime();
      // Midnight may have passed meanwhile.
      this.beginDay();
    });
    SocketMananger.send('GiftInfo');
    this.hallBtnControl.btnsInit();
    // On a slow line the lobby may stand before its table of buttons, or the table may have been given up.
    if (!this.hallBtnControl.isBuilt) this.schedule(this.askForButtons, askAgain, askings, askSoon);
    LNotificationCenter.addObserver(this, G.NotifyKey.hallButtonsArrived, () => {
      if (this.hallBtnControl.isBuilt) return;
      this.hallBtnControl.btnsInit();
      this.dressButtons();
    });
  }

  /** The device's next way back closes the window instead of leaving the game. */
  override showWin(...window: Parameters<SceneBase['showWin']>): void {
    host.holdBack();
    super.showWin(...window);
  }

  override onEnable(): void {
    SocketMananger.syncTime();
    LNotificationCenter.addObserver(this, G.NotifyKey.ON_GAME_EXIT, () => {
      const isUsed = leaveWindow();
      // Another one may stand below, or have come.
      if (!isIdle()) host.holdBack();
      // It was held for a window that has been closed otherwise.
      else if (!isUsed) host.goBack();
    });
    this.askForTasks();
    const button = (name: string) => this.hallBtnControl.getBtnNodeByNodeName(name);
    LNotificationCenter.addObserver(this, G.NotifyKey.ON_UPDATE_USER_INFO, this.updatePlayerInfo);
    LNotificationCenter.addObserver(this, G.NotifyKey.ON_BAG_BOX_OPEN, this.showChests);
    // A new card pays its first day at once.
    LNotificationCenter.addObserver(this, G.NotifyKey.ON_CURRENCY_RECHARGE_SUCCESS, claimCards);
    LNotificationCenter.addObserver(this, G.NotifyKey.InterDayRefesh, this.beginDay);
    this.dressButtons();
    observe(this, 'GrowthfundInfoResp', ({ Info }) => {
      const growth = button('growBtn');
      if (growth) growth.active = FunSwitchManager.getSwitchState('growfundVIP') && Info.length > 0;
    });
    const { EnterMainFunc } = UtilFunc;
    UtilFunc.EnterMainFunc = null;
    EnterMainFunc?.();
    StepPaymentData.clearTopupQuene();
    SocketMananger.send('GrowthfundInfoResp');
  }

  override start(): void {
    greet(this);
    startScreen.after(prepareRoom);
    SDKManager.dateReport({ sdkName: 'jjw', type: 'viewMain' });
    SDKManager.syncGameScene();
    SDKManager.compensationOrder();
  }

  override onDisable(): void {
    LNotificationCenter.removeObserver(this, G.NotifyKey.ON_UPDATE_USER_INFO);
    LNotificationCenter.removeObserver(this, G.NotifyKey.ON_BAG_BOX_OPEN);
    LNotificationCenter.removeObserver(this, G.NotifyKey.ON_CURRENCY_RECHARGE_SUCCESS);
    LNotificationCenter.removeObserver(this, G.NotifyKey.InterDayRefesh);
  }

  /** The player's card. */
  onBag(): void {
    Mgr.showWin1('Win1UserInfo');
    RecodeData.sendRecodeById(36);
  }

  /** Folds the menu out and in. */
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

  /** Their answers light the red points of tasks. */
  private askForTasks(): void {
    for (const question of ['TaskInfo', 'WeekTaskInfoResp'] as const) SocketMananger.send(question);
  }

  /** As after a login. Whose line is cut hears of it when they are back. */
  private beginDay(): void {
    if (!SocketMananger.loggedIn) return;
    this.askForTasks();
    askForLobby();
    greetDay(this);
  }

  private readonly askForButtons = (): void => {
    if (!this.hallBtnControl.isBuilt) LoadRes.get_controll();
  };

  /** What single buttons have besides the others. */
  private dressButtons(): void {
    RedPointManager.onSetItemRedIcon(this.hallBtnControl.getBtnNodeByNodeName('goldBtn'), 'freeBtn');
    this.hallBtnControl.getBtnNodeByNodeName('newPlayerTaskBtn')?.addComponent(NewPlayerTaskBtn);
    this.showChests(BagData.hasChests());
  }

  /** There are some to open in the bag. */
  private showChests(are: boolean): void {
    const point = this.hallBtnControl.getBtnNodeByNodeName('bagBtn')?.getChildByName('spRedPoint');
    if (point) point.active = are;
  }

  private updatePlayerInfo(): void {
    const vip = UserData.VipLevel();
    // Each level has a gift: the answer lights its red point.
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

/** While the player looks around, the room of the quick start comes. */
function prepareRoom(): void {
  assets.preload('prefab', 'scene/ViewFishing');
  // What can't be had now is asked for again on the way there.
  preloadRoom(Mgr.suitedRoom() ?? {}).catch(() => {});
}

function write(label: Label, amount: number): void {
  label.string = fullNumber(amount);
}
