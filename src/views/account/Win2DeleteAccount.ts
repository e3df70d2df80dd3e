/*
 * One form serves two opposite actions, deleting an account and taking the deletion back. `kind`
 * holds the texts of the chosen action and also selects the terms and the request. It has to be
 * set before `onLoad`, which writes the title and the explanation from it. `onDeal` checks the
 * input and builds the same form for both: a deletion goes out through `ask`, a withdrawal through
 * `postRecord`.
 */
import type { TextKey } from '#cache/names';
import { Cfg_Ver } from '#cfg/Cfg_Ver';
import { hasFault, textsIn } from '#common/forms/input';
import type { SmsCode } from '#common/forms/SmsCode';
import { Mgr } from '#common/Mgr';
import { showRealNameWin } from '#common/navigation/features';
import { postRecord } from '#common/page/askWeb';
import type { Refusals } from '#common/page/refusals';
import { Alert } from '#common/windows/Alert';
import { WinBase } from '#common/windows/WinBase';
import { SavedAccounts } from '#data/SavedAccounts';
import { UserConfigData } from '#data/UserConfigData';
import { UserData } from '#data/UserData';
import type { EditBox } from '#engine/controls/EditBox';
import type { Toggle } from '#engine/controls/Toggle';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { G } from '#GameUtils/G';
import { LS } from '#GameUtils/LS';
import { chkValidCode } from '#GameUtils/texts';
import { i18nMgr } from '#i18n/i18nMgr';
import { inLanguage } from '#i18n/inLanguage';
import { say } from '#i18n/say';
import { SocketMananger } from '#network/socket/SocketMananger';
import { outcomeOf } from '#proto/answers';
import { LoginWay } from '#proto/LoginWay';
import { isIdentityNumber, isRealName, type Withdrawal, withdrawals } from '#rules/identity';
import { verifyPhoneNum } from '#rules/typed';

/**
 * The texts in which the two actions differ. The code compares `kind` with `withdrawal` by
 * identity, so a copy of that object would be treated as a deletion.
 */
interface Kind {
  title: TextKey;
  says: TextKey;
  terms: TextKey;
  notAgreed: TextKey;
}

const deletion: Kind = {
  title: '注销账号',
  says: '注销账号，系统会将您账号数据全部清除',
  terms: '注销协议',
  notAgreed: '您未勾选《注销账号协议》，请勾选后再试！',
};
const withdrawal: Kind = {
  title: '撤回注销账号',
  says: '撤回注销账号成功后，即可正常登录游戏',
  terms: '撤回注销账号协议',
  notAgreed: '您未勾选《撤回注销账号协议》，请勾选后再试！',
};
/** The messages for the server's answers to a deletion and to its withdrawal. */
const deletionResults: Refusals<'LogoffAccountReq'> = {
  done: '您的注销账号申请已提交成功！',
  noName: '未实名认证',
  noPhone: '未绑定手机',
  account: '账号信息错误',
  phone: '手机号不一致',
  code: '验证码错误',
  identity: '身份信息错误',
};
/**
 * The type demands a text for each outcome, so a new kind of `Withdrawal` does not compile until
 * it has one here.
 */
const withdrawalResults: Readonly<Record<Withdrawal, TextKey>> = {
  done: '恭喜您成功撤回了注销账号操作，请重新登录游戏！',
  phone: '手机号不一致',
  code: '验证码错误',
  identity: '身份信息错误',
  unknown: '未知错误',
};
/** Channels from this number on have a form without phone number and code. */
const firstChannelForm = 200;

/** Deletes the account, or withdraws its deletion. */
export class Win2DeleteAccount extends WinBase {
  readonly says!: Label;
  readonly accountLabel!: Label;
  readonly realName!: EditBox;
  readonly idCard!: EditBox;
  readonly phone!: EditBox;
  readonly code!: SmsCode;
  readonly byPhone!: Node;
  readonly agree!: Toggle;

  private kind = deletion;

  /** Type 0 deletes the account, type 1 withdraws the deletion. */
  setWinType(type: number): void {
    // Any number other than 1 selects the deletion.
    this.kind = type === 1 ? withdrawal : deletion;
  }

  override onLoad(): void {
    this.setTitle(this.kind.title);
    say(this.says, this.kind.says);
    // A guest's account name must stay secret, because the device logs in with it. So the player's name is shown instead.
    this.accountLabel.string = Number(LS.get(G.cur_login_type)) === LoginWay.visitor ? UserData.NickName() : accountName();
    // `onDeal` uses the same condition to decide whether phone and code are checked. If the two
    // differed, a player could be refused because of a box that is hidden.
    this.byPhone.active = isOfficial();
  }

  onAgreement(): void {
    const address = inLanguage(Cfg_Ver.URL_DELETION_TERMS(this.kind === withdrawal, isOfficial()));
    Mgr.showWin3('Win3WebNotice', (_window, notice) => notice.setNoticeInfo(address, this.kind.terms));
  }

  async onDeal(): Promise<void> {
    const [Name, IDCard, Phone, Code] = textsIn(this.realName, this.idCard, this.phone, this.code);
    const asksPhone = isOfficial();
    const isWrong = hasFault(
      [!isRealName(Name), '姓名输入错误，请重新输入！'],
      [!isIdentityNumber(IDCard), '身份证号码输入错误，请重新输入！'],
      [asksPhone && !verifyPhoneNum(Phone), '手机号码输入错误，请重新输入！'],
      [asksPhone && !chkValidCode(Code), '请输入正确的验证码'],
      [!this.agree.isChecked, this.kind.notAgreed],
    );
    if (isWrong) return;
    // Spreading `false` adds no keys. Form 101 sends `SpreaderType` 1 with `Phone` and `Code`,
    // form 200 sends `SpreaderType` 2 without them.
    const form = { Account: accountName(), IDCard, Name, SpreaderType: asksPhone ? 1 : 2, ...(asksPhone && { Phone, Code }) };
    await (this.kind === withdrawal ? this.keep(form) : this.delete(form));
  }

  private async delete(form: object): Promise<void> {
    const result = outcomeOf('LogoffAccountReq', await this.ask('LogoffAccountReq', form));
    // Without a known outcome the text stays undefined, and `tell` then uses its default message.
    const text = result && deletionResults[result];
    if (result !== 'done') {
      // The player needs a verified name first.
      this.tell(text, result === 'noName' ? () => showRealNameWin() : undefined);
      return;
    }
    // Without this, a reconnection would log the player in again.
    SocketMananger.disconnect(false);
    this.tell(text, () => Mgr.showLogin());
  }

  private async keep(form: object): Promise<void> {
    const answer = await postRecord(Cfg_Ver.URL_ACCOUNTLOGOFF(), form);
    // No answer, or one whose `errcode` is not a number, ends here without a message from this
    // method. The text '0' would not count as a code. The window may also have been closed during
    // the wait.
    if (typeof answer?.errcode !== 'number' || !this.isValid) return;
    // Codes that the table does not have become 'unknown', which leaves the window open for
    // another try.
    const result = withdrawals[answer.errcode] ?? 'unknown';
    if (result !== 'done') {
      this.tell(withdrawalResults[result]);
      return;
    }
    Mgr.alertTxt(withdrawalResults.done);
    this.close();
  }

  /**
   * The default applies to an undefined `text`, which is why callers can pass the result of a
   * lookup unchecked.
   */
  private tell(text: TextKey = '未知错误', then?: () => void): void {
    Alert.alertTxt(i18nMgr._getLabel(text), then);
  }
}

/** The name of the account, which is the one that logged in last. */
const accountName = () => LS.get(G.cur_login_account) || SavedAccounts.getRegisterAccount()[0]?.userName || '';

/**
 * The second item of the setting is the number of the form: [1, 101] gives true because 101 is
 * below 200, and [1, 200] gives false. If the item is absent, `Number` gives NaN, the comparison
 * is false, and the form without a phone is used.
 */
const isOfficial = () => Number(UserConfigData.findCfg('DeleteUserShow')[1]) < firstChannelForm;
