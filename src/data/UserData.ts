import { above } from '../GameUtils/above';
import { consoleLog } from '../GameUtils/consoleLog';
import { G } from '../GameUtils/G';
import { isFirstLoginToday } from '../GameUtils/isFirstLoginToday';
import { LS } from '../GameUtils/LS';
import { UtilsCoroutine } from '../GameUtils/UtilsCoroutine';
import { loggable } from '../network/loggable';
import { SocketMananger } from '../network/socket/SocketMananger';
import { BagData } from './BagData';
import { type Account, PlayerRecord } from './PlayerRecord';
import { UserConfigData } from './UserConfigData';

/** Pop-up of the real name's check. */
const realNamePopup = 11;

/** The first pop-ups after the login have all been shown. */
let firstLogin = 0;

/** The player: the record with what a login sets off. */
export class UserData extends PlayerRecord {
  /** Takes the answer to a login. */
  static onReceiveData(account: Account): void {
    this.replace(account);
    consoleLog('=======LoginResp:', loggable(account));
    BagData.clearData();
    this.checkFirstLogin();
    above.channel.dateReport({ sdkName: 'sdw' });
    this.countPlayTime();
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
    above.popups.resetTopupQueneTimes();
    LS.set('Bottle_Wrong_Info', JSON.stringify({ sec: 0, times: 0 }));
    for (const game of ['richesBet', 'deepseaBet', 'bootybayBet']) LS.set(this.UserID() + game, 0);
  }

  /** Queues what a player sees on entering the lobby. */
  static InitSetpPopWindows(): void {
    const { popups } = above;
    popups.clearTopupQuene();
    if (firstLogin === 0 && !this.IsNew()) {
      popups.initTopupQuene(G.TopupQueneType.LoginGame);
      SocketMananger.send('LoginBroastcastMsg');
    } else if (this.IsNew()) {
      const welcome = () => {
        above.showWin1('Win1newPlayer');
        this.set_is_new(false);
      };
      popups.pushTopupQuene({ TriggerValue: welcome, writeDB: false });
    }
    if (UserConfigData.findCfg('realNameMust') === 1 && !this.getIsAuth()) {
      popups.pushTopupQuene({ TriggerValue: realNamePopup, writeDB: false }, 0);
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
    if (this.getIsAuth() || this.getAuthLeftTime() > 0 || above.ui.scene() === 'ViewLogin') return;
    if (UserConfigData.findCfg('realNameMust') === 1 && UserConfigData.findCfg('realName') === 1) above.showWin1('Win1RealName');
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

above.userId = () => UserData.UserID();
above.player = {
  enter: (account) => UserData.onReceiveData(account),
  update: (changes) => UserData.replace({ ...UserData.all(), ...changes }),
  isNew: UserData.IsNew,
  cannon: UserData.Cannon,
  itemExpire: (id) => BagData.getItemExpire(id),
};
