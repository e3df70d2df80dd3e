import { consoleLog } from '#GameUtils/consoleLog';
import { G } from '#GameUtils/G';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { LS } from '#GameUtils/LS';
import { Channel } from '#GameUtils/ports/Channel';
import { Ui } from '#GameUtils/ports/Ui';
import { UtilsCoroutine } from '#GameUtils/UtilsCoroutine';
import { loggable } from '#network/loggable';
import { SocketMananger } from '#network/socket/SocketMananger';
import { BagData } from './BagData';
import { isFirstLoginToday } from './isFirstLoginToday';
import { type Account, PlayerRecord } from './PlayerRecord';
import { StepPaymentData } from './StepPaymentData';
import { UserConfigData } from './UserConfigData';

/** Pop-up of the real name's check. */
const realNamePopup = 11;

/** 1 once all that a login opens in the lobby has been seen. */
let firstLogin = 0;

/** The player: the record with what a login sets off. */
export class UserData extends PlayerRecord {
  /** Takes the answer to a login. */
  static onReceiveData(account: Account): void {
    this.replace(account);
    consoleLog('=======LoginResp:', loggable(account));
    BagData.clearData();
    this.checkFirstLogin();
    Channel.dateReport({ sdkName: 'sdw' });
    this.countPlayTime();
  }

  /** Takes what the server tells of the record later. */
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

  /** The day's counters begin anew at its first login. */
  static checkFirstLogin(): void {
    if (!isFirstLoginToday()) return;
    StepPaymentData.resetTopupQueneTimes();
    LS.set('Bottle_Wrong_Info', JSON.stringify({ sec: 0, times: 0 }));
    for (const game of ['richesBet', 'deepseaBet', 'bootybayBet']) LS.set(this.UserID() + game, 0);
  }

  /** Queues what a player sees who enters the lobby. */
  static InitSetpPopWindows(): void {
    StepPaymentData.clearTopupQuene();
    if (firstLogin === 0 && !this.IsNew()) {
      StepPaymentData.initTopupQuene(G.TopupQueneType.LoginGame);
      SocketMananger.send('LoginBroastcastMsg');
    } else if (this.IsNew()) {
      const welcome = () => {
        Ui.showWin1('Win1newPlayer');
        this.set_is_new(false);
      };
      StepPaymentData.pushTopupQuene({ TriggerValue: welcome, writeDB: false });
    }
    if (UserConfigData.findCfg('realNameMust') === 1 && !this.getIsAuth()) {
      StepPaymentData.pushTopupQuene({ TriggerValue: realNamePopup, writeDB: false }, 0);
    }
  }

  /** The server says how long a player without a verified name may go on. */
  static UnAuthyLeftGameTimeInLoginResp({ LeftTime = 0 }: { LeftTime?: number }): void {
    if (!this.all().UserID) return;
    this.setAuthLeftTime(LeftTime);
    this.checkOpenRealName();
    this.countPlayTime();
  }

  /** Asks for the real name when the time without it is over, where the server wants that. */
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
    this.checkOpenRealName();
  }
}
