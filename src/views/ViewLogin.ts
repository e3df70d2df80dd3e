import { AppConfig } from '#cfg/AppConfig';
import { ConfigerInfo } from '#cfg/ConfigerInfo';
import { LoadRes } from '#cfg/LoadRes';
import { ShopManager } from '#common/charges/ShopManager';
import { forgetPages } from '#common/items/awards';
import { Mgr } from '#common/Mgr';
import { loseAll } from '#common/page/requests';
import { RedDotManager } from '#common/redPoints/RedDotManager';
import { RedPointManager } from '#common/redPoints/RedPointManager';
import { ResLoadManager } from '#common/res/ResLoadManager';
import { frameRate } from '#common/screen/frameRate';
import { SaiJiInfoDate } from '#common/season/SaiJiInfoDate';
import { SceneBase } from '#common/windows/SceneBase';
import { FuncCfg } from '#data/FuncCfg';
import { LuckyMoneyManager } from '#data/LuckyMoneyManager';
import { NewHandData } from '#data/NewHandData';
import { RecodeData } from '#data/RecodeData';
import { GameSceneData } from '#data/room/GameSceneData';
import { SpecialGameSceneData } from '#data/room/SpecialGameSceneData';
import { SavedAccounts } from '#data/SavedAccounts';
import { StepPaymentData } from '#data/StepPaymentData';
import { UserConfigData } from '#data/UserConfigData';
import { UserData } from '#data/UserData';
import type { Button } from '#engine/controls/Button';
import type { Toggle } from '#engine/controls/Toggle';
import { host } from '#engine/host/Host';
import { startScreen } from '#engine/host/startScreen';
import type { Node } from '#engine/Node';
import { report } from '#engine/report';
import type { Label } from '#engine/text/Label';
import type { TouchEvent } from '#engine/touch/TouchEvent';
import { AudioManager } from '#GameUtils/AudioManager';
import { Func } from '#GameUtils/Func';
import { G } from '#GameUtils/G';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { LS } from '#GameUtils/LS';
import { forgetDevice } from '#network/socket/deviceId';
import { prepareMessages } from '#network/socket/ServerLine';
import { SocketMgrSender } from '#network/socket/SocketMgrSender';
import { showCloseWebBtn } from '#platform/closeWebBtn';
import { isThirdSDKLogin } from '#platform/editions';
import { SDKManager } from '#platform/SDKManager';
import { LoginWay } from '#proto/LoginWay';
import { hasAgreements } from './account/hasAgreements';
import { fetchNoticeSwitches, isLoginOpen } from './login/backend';
import { takeChannel } from './login/page';

/** Seconds after which guests may log in even if the configuration tables haven't arrived. */
const longestWait = 5;
/** Seconds after which the start screen makes way for this scene, if a returning player isn't in the lobby by then. */
const passesIn = 2;
/** The channel whose players always see the notices. */
const noticeChannel = 10046;
/** The channel logins that a native app offers unless the switches name others. */
const shellLogins = [0, 1];
/** Tracking points by the kind of login. */
const loginPoints: Partial<Record<string, number>> = { '-1': 174, 0: 173, 1: 172 };
/** Number of taps on the version that show or hide the frame rate. */
const tapsForFrameRate = 10;

/** The login scene. */
export class ViewLogin extends SceneBase {
  /** Names the account that logged in last and leads to the other saved ones. */
  readonly chooseAcNode!: Node;
  readonly accName!: Label;
  readonly agreeTog!: Toggle;
  readonly agreeMent!: Node;
  readonly startBtn!: Button;
  readonly btnAccoountLogin!: Node;
  readonly btnNewAccount!: Node;
  readonly btnFaceBook!: Node;
  readonly btnGooglePlay!: Node;
  readonly btnChannel!: Node;
  readonly signBtn!: Node;
  readonly serverBtn!: Node;
  readonly version!: Label;
  /** The badges with the age from which the game is suitable. */
  readonly from16!: Node;
  readonly from17!: Node;
  readonly exitBtn!: Node;

  private fpsControl = 0;
  /** Whether the player has begun to log in. */
  private hasChosen = false;

  override onLoad(): void {
    takeChannel();
    SDKManager.initSDK();
    const { DE_BUG, APP_RELEASE_VER } = AppConfig.release;
    show(DE_BUG, this.btnNewAccount);
    this.showWaysIn();
    show(hasAgreements(), this.agreeMent);
    // Browsers let a page close only what another page has opened.
    show(Boolean(host.globals.opener), this.exitBtn);
    this.version.string = APP_RELEASE_VER;
    // A returning player may be logged in before this scene's first frame, and the server's first messages follow at once. So the data of
    // the previous player is deleted here.
    RedPointManager.init();
    RedDotManager.instance.clear();
    ShopManager.instance.clear();
    LuckyMoneyManager.instance.clear();
    StepPaymentData.clearData();
    UserData.forgetLocal();
    UserConfigData.forgetPurchases();
    NewHandData.saveNewHandTaskInfo(null);
    GameSceneData.chkIsKickFromFish(true);
    SpecialGameSceneData.clear();
    SaiJiInfoDate.left = null;
    SaiJiInfoDate.forgetProgress();
    G.SUODINGAUTO = G.KUANGBAOAUTO = false;
    loseAll();
    forgetPages();
    SDKManager.dateReport({ type: 'inLoginScene', sdkName: 'sdkBase' });
    SDKManager.syncGameScene();
    showCloseWebBtn();
  }

  override onEnable(): void {
    LNotificationCenter.addObserver(this, G.NotifyKey.ON_CONFIGERS_LOADED, this.onConfigerLoaded);
    this.startBtn.interactable = FuncCfg.isLoaded;
    this.scheduleOnce(() => this.letGuestsIn(), longestWait);
    this.showNotices();
  }

  override start(): void {
    ResLoadManager.instance.preloadInit();
    prepareMessages().catch((error) => report(error, 'messages'));
    UserData.set_first_login(0);
    LoadRes.get_controll();
    LoadRes.getCfgFromPhp();
    AudioManager.music(AudioManager.GAME_SFX.login);
    this.scheduleOnce(startScreen.leave, passesIn);
    const [latest] = SavedAccounts.getRegisterAccount();
    show(latest !== undefined && !isThirdSDKLogin(), this.chooseAcNode);
    this.accName.string = latest?.userName ?? '';
  }

  /** Kind -1 is a guest. The other kinds log in through the channel. */
  async onClickLogin(_event: TouchEvent, kind: string): Promise<void> {
    if (!(await this.mayLogIn())) return;
    if (kind === '-1') this.logInAsVisitor();
    else if (hasChannelLogin()) {
      Mgr.waiting();
      SDKManager.doLogin(Number(kind));
    } else this.sayNotOpenYet();
    RecodeData.sendRecodeById(loginPoints[kind] ?? 0);
  }

  async onClickNewAccount(): Promise<void> {
    if (!(await this.mayLogIn())) return;
    forgetDevice();
    this.logInAsVisitor();
  }

  async onSignclick(): Promise<void> {
    if (await this.mayLogIn()) Mgr.showWin1('registerLogin');
  }

  async onBtnaccount(): Promise<void> {
    if (await this.mayLogIn()) Mgr.showWin1('newLogin');
  }

  async onChooseBtnclick(): Promise<void> {
    if (await this.mayLogIn()) Mgr.showWin1('Win1zhanghao');
  }

  /** Opens the customer service of the app around the game, if it has one. */
  onServerBtnClicked(): void {
    if (SDKManager.customerService() === false) this.sayNotOpenYet();
  }

  onExitGame(): void {
    globalThis.close();
  }

  onClickLanguage(): void {
    Mgr.showWin1('Win1Language');
  }

  onXieYiBtnClicked(): void {
    Mgr.showWin1AgreeMent(1);
  }

  onYinSiBtnClicked(): void {
    Mgr.showWin1AgreeMent(2);
  }

  onSLTipBtnClicked(): void {
    Mgr.showWin2RankHuanlezhaRule(ConfigerInfo.YXSLTip, '适龄提示');
  }

  onClickDebugFps(): void {
    this.fpsControl += frameRate.isShown ? -1 : 1;
    if (this.fpsControl >= tapsForFrameRate) frameRate.isShown = true;
    else if (this.fpsControl <= 0) frameRate.isShown = false;
    this.fpsControl = Math.min(Math.max(this.fpsControl, 0), tapsForFrameRate);
  }

  /** Called when the configuration tables are loaded. Logs a returning player in, unless they have begun to log in otherwise. */
  private onConfigerLoaded(): void {
    this.letGuestsIn();
    const account = Func.getLastLoginAccount();
    if (account && !this.hasChosen) SDKManager.goOn(account);
  }

  private letGuestsIn(): void {
    this.startBtn.interactable = true;
  }

  private async showNotices(): Promise<void> {
    const isNew = await fetchNoticeSwitches();
    const switches = ConfigerInfo.kaiguanInfo;
    if (!switches || !this.isValid) return;
    this.showWaysIn();
    if (isNew && (switches.Noticeeject === 1 || AppConfig.release.APP_CHANEL === noticeChannel)) Mgr.showWin1('Win1Notice');
    show(switches.FitAgeShow === 1, this.from16);
    show(switches.FitAgeShow !== 1, this.from17);
  }

  /** Shows the buttons for other companies' accounts where the channel accepts them, otherwise the one for the game's accounts. */
  private showWaysIn(): void {
    const { ChannelLogins = host.native ? shellLogins : [], LoginService } = ConfigerInfo.kaiguanInfo ?? {};
    const channels = AppConfig.release.DE_BUG || !Array.isArray(ChannelLogins) ? [] : ChannelLogins;
    // A channel with accounts of its own allows no other login.
    const isChannels = isThirdSDKLogin();
    show(isChannels, this.btnChannel);
    show(!isChannels, this.startBtn.node, this.signBtn);
    show(!isChannels && channels.includes(0), this.btnFaceBook);
    show(!isChannels && channels.includes(1), this.btnGooglePlay);
    show(!isChannels && channels.length === 0, this.btnAccoountLogin);
    show(LoginService === 1, this.serverBtn);
  }

  /**
   * Whether the player has accepted the terms and the channel's login is open. A player who only now accepts the terms has to tap the
   * login button again.
   */
  private async mayLogIn(): Promise<boolean> {
    if (!this.agreeTog.isChecked) {
      Mgr.showWin1('Win1LittleAgreeMent', (_window, terms) => terms.onShowWin(this.agreeTog));
      return false;
    }
    this.hasChosen = (await isLoginOpen()) && this.isValid;
    return this.hasChosen;
  }

  private logInAsVisitor(): void {
    LS.set(G.cur_login_type, LoginWay.visitor);
    SocketMgrSender.doConnect();
  }

  private sayNotOpenYet(): void {
    Mgr.alertTxt('tip_25');
  }
}

const hasChannelLogin = () => isThirdSDKLogin() || host.native !== null;

function show(shown: boolean, ...nodes: Node[]): void {
  for (const node of nodes) node.active = shown;
}
