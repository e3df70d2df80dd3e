import { ConfigerInfo } from '#cfg/ConfigerInfo';
import type { ItemStrip } from '#common/forms/ItemStrip';
import { hasFault, textsIn } from '#common/forms/input';
import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import { FuncCfg } from '#data/FuncCfg';
import { UserConfigData } from '#data/UserConfigData';
import { UserData } from '#data/UserData';
import type { EditBox } from '#engine/controls/EditBox';
import type { Node } from '#engine/Node';
import { clock } from '#engine/time/Clock';
import type { Refusals } from '#network/message/refusals';
import { outcomeOf } from '#proto/answers';
import { isIdentityNumber, isRealName } from '#rules/identity';

/** The messages for the server's reasons not to verify the player. */
const refusals: Refusals<'BindAuth'> = {
  pending: '认证中',
  failed: '认证失败',
  malformed: '姓名或身份证号格式校验失败',
  again: '重复认证',
};
/** The shortest time between two attempts, in milliseconds. */
const pace = 60;

/** Has the player's real name verified. This is rewarded once. */
export class Win1RealName extends WinBase {
  readonly realName!: EditBox;
  readonly idCard!: EditBox;
  readonly awards!: ItemStrip;
  readonly closeBtn!: Node;
  readonly ageBtn!: Node;

  private lastTry = 0;

  override onLoad(): void {
    this.earns('BindAuth', ({ Award }) => Award);
    this.awards.fill((FuncCfg.getDefineValue('RealName')?.Value5 ?? []) as [number, number][]);
  }

  override onEnable(): void {
    this.closeBtn.active = UserConfigData.findCfg('realNameMust') !== 1 || UserData.getIsAuth();
    this.ageBtn.active = UserConfigData.findCfg('FitAgeShow') === 1;
  }

  async onSure(): Promise<void> {
    const [RealName, IDCard] = textsIn(this.realName, this.idCard);
    const now = clock.now();
    const isWrong = hasFault(
      [RealName === '', '请输入姓名'],
      [IDCard === '', '请输入身份证号'],
      [IDCard.length < 18, '您输入的身份证号码有误，请查正后重新输入！'],
      [!isRealName(RealName), '姓名输入有误！'],
      [!isIdentityNumber(IDCard), '您输入的身份证号码有误，请查正后重新输入！'],
      [now - this.lastTry < pace, '认证过于频繁，请稍后再试！'],
    );
    if (isWrong) return;
    this.lastTry = now;
    const outcome = outcomeOf('BindAuth', await this.ask('BindAuth', { RealName, IDCard }));
    const isRefused = hasFault([outcome !== 'done', (outcome && refusals[outcome]) ?? '未知错误']);
    // The answer to an earlier attempt may have been lost. Then the player is verified, too, and must be able to leave.
    if (isRefused && outcome !== 'again') return;
    UserData.setIsAuth(true);
    if (!isRefused) Mgr.alertTxt('认证成功');
    this.close();
  }

  onAge(): void {
    Mgr.showWin2RankHuanlezhaRule(ConfigerInfo.YXSLTip, '适龄提示');
  }
}
