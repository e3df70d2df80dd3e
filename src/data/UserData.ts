import { consoleLog } from '#GameUtils/consoleLog';
import { G } from '#GameUtils/G';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { LS } from '#GameUtils/LS';
import { Channel } from '#GameUtils/ports/Channel';
import { type ShowPopUp, Ui } from '#GameUtils/ports/Ui';
import { UtilsCoroutine } from '#GameUtils/UtilsCoroutine';
import { loggable } from '#network/loggable';
import { SocketMananger } from '#network/socket/SocketMananger';
import { whenSceneRuns } from '#network/socket/whenSceneRuns';
import { BagData } from './BagData';
import { isFirstLoginToday } from './isFirstLoginToday';
import { type Account, PlayerRecord } from './PlayerRecord';
import { StepPaymentData } from './StepPaymentData';
import { UserConfigData } from './UserConfigData';

/** The pop-up that asks for the player's real name. */
const realNamePopup = 11;

/** 1 when all windows that open in the lobby after a login have been shown. */
let firstLogin = 0;

/** The player's data, and everything that a login sets off. */
export class UserData extends PlayerRecord {
  /** Handles the answer to a login. */
  static onReceiveData(account: Account): void {
    this.replace(account);
    consoleLog('=======LoginResp:', loggable(account));
    BagData.clearData();
    this.checkFirstLogin();
    Channel.dateReport({ sdkName: 'sdw' });
    this.countPlayTime();
  }

  /** Handles changes to the player's data that the server sends later. */
  static onChanges(changes: Partial<Account>): void {
    this.replace({ ...this.all(), ...changes });
    LNotificationCenter.postNotification(G.NotifyKey.ON_UPDATE_USER_INFO);
  }

  static get_first_login(): number {
    return firstLogin;
  }

  static set_first_login(over: number): void {
    firstLogin = over;
  }

  /** Resets the counters of the day at the player's first login. */
  static checkFirstLogin(): void {
    if (!isFirstLoginToday()) return;
    StepPaymentData.resetTopupQueneTimes();
    LS.set('Bottle_Wrong_Info', JSON.stringify({ sec: 0, times: 0 }));
    for (const game of ['richesBet', 'deepseaBet', 'bootybayBet']) LS.set(this.UserID() + game, 0);
  }

  /** Queues the windows that open when the player enters the lobby. */
  static InitSetpPopWindows(): void {
    StepPaymentData.clearTopupQuene();
    if (firstLogin === 0 && !this.IsNew()) {
      StepPaymentData.initTopupQuene(G.TopupQueneType.LoginGame);
      SocketMananger.send('LoginBroastcastMsg');
    } else if (this.IsNew()) {
      const welcome = (show: ShowPopUp) => {
        show('Win1newPlayer');
        this.set_is_new(false);
      };
      StepPaymentData.pushTopupQuene({ TriggerValue: welcome, writeDB: false });
    }
    if (UserConfigData.findCfg('realNameMust') === 1 && !this.getIsAuth()) {
      StepPaymentData.pushTopupQuene({ TriggerValue: realNamePopup, writeDB: false }, 0);
    }
  }

  /** The server sends how long a player without a verified name may go on playing. */
  static UnAuthyLeftGameTimeInLoginResp({ LeftTime = 0 }: { LeftTime?: number }): void {
    if (!this.all().UserID) return;
    this.setAuthLeftTime(LeftTime);
    this.checkOpenRealName();
    this.countPlayTime();
  }

  /** Asks for the player's real name when their time without one is over, if the server's switches demand it. */
  static checkOpenRealName(): void {
    if (this.getIsAuth() || this.getAuthLeftTime() > 0 || Ui.scene() === 'ViewLogin') return;
    if (UserConfigData.findCfg('realNameMust') === 1 && UserConfigData.findCfg('realName') === 1) Ui.showWin1('Win1RealName');
  }

  static printLog(): void {
    consoleLog('==============测试渔场断线使用==============', loggable(this.all()));
  }

  private static countPlayTime(): void {
    UtilsCoroutine.stopByKey('updateAuthTime');
    if (this.getAuthLeftTime() > 0) UtilsCoroutine.waitByKey('updateAuthTime', 1, () => this.updateAuthTime(), undefined, Infinity);
  }

  private static updateAuthTime(): void {
    this.setAuthLeftTime(Math.max(0, this.getAuthLeftTime() - 1));
    if (this.getAuthLeftTime() > 0) return;
    UtilsCoroutine.stopByKey('updateAuthTime');
    // The time may end while the next scene is loading. No other window can open then.
    whenSceneRuns(() => this.checkOpenRealName());
  }
}
