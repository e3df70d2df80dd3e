/*
 * Shows the month's rewards from two sources: the table gives the days and the VIP multiples, and
 * the server's answer says how many days are signed and which gifts are given. onLoad registers
 * the handlers, and `show` redraws everything that depends on the answer. Until that answer
 * arrives `canSign` is false, so a tap on the button sends nothing.
 */
import type { ItemStrip } from '#common/forms/ItemStrip';
import type { Rows } from '#common/forms/Rows';
import { awardItems } from '#common/items/awardItems';
import { Mgr } from '#common/Mgr';
import { RedPointManager } from '#common/redPoints/RedPointManager';
import { WinBase } from '#common/windows/WinBase';
import { ConfigTables } from '#data/ConfigTables';
import { RecodeData } from '#data/RecodeData';
import { UserData } from '#data/UserData';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { RichText } from '#engine/text/RichText';
import { i18nMgr } from '#i18n/i18nMgr';
import type { ResponseOf } from '#proto/messages';
import { readMonthSignIn, signInGifts } from '#rules/welfare/monthSignIn';
import type { SignInDay } from './Win1ChkInItemScr';

/** The month's sign-in: one reward a day, in a fixed order, and gifts for a certain number of days. */
export class Win1ChkIn extends WinBase {
  readonly list!: Rows<SignInDay>;
  readonly numLabel!: RichText;
  readonly labGiftDecLst: Label[] = [];
  readonly gifts: ItemStrip[] = [];
  /** The marks on the gifts that the player has got. */
  readonly stamps: Sprite[] = [];
  readonly signBtn!: Node;
  readonly grayBtn!: Node;
  readonly qiriBtnNode!: Node;

  private readonly month = readMonthSignIn(ConfigTables.find('CfgMonth_Signin'));
  /** Whether the server has said that today's reward can be claimed. */
  private canSign = false;

  override onLoad(): void {
    // Decided once, on load. The button for the seven days stays hidden when there is nothing to
    // warn about.
    this.qiriBtnNode.active = RedPointManager.chkWarnForSign() !== 0;
    RedPointManager.onSetItemRedIcon(this.qiriBtnNode, 'qiri');
    this.asks('MonthSignInInfoResp', (reply) => this.show(reply));
    // The answer carries up to three awards, the last one nested a level deeper. They are
    // flattened into a single list, so that they are paid together.
    this.earns('SignInResp', ({ Award, Info, PlusAward }) => [Award, Info, PlusAward?.PlusAward].flatMap(awardItems));
    this.showGifts();
  }

  onSignBtnClicked(): void {
    if (this.canSign) this.sends('SignInResp');
  }

  onSevenBtnClicked(): void {
    Mgr.showWin2('Win2SevenDayReward');
    RecodeData.sendRecodeById(51);
  }

  /**
   * The defaults cover fields that the answer leaves out: a player without any signed day gets an
   * empty list and a count of 0.
   */
  private show({ IsSigned = false, SignDay = [], AccCount = 0, AccAward = [] }: ResponseOf<'MonthSignInInfoResp'>): void {
    this.canSign = !IsSigned;
    this.signBtn.active = !IsSigned;
    this.grayBtn.active = IsSigned;
    this.numLabel.string = i18nMgr._getLabel('game_1396', [AccCount]);
    // Gifts are matched by position. With one entry in AccAward the first gift is marked as given,
    // whatever value the entry has, so the order of signInGifts must match that of `gifts` and
    // `stamps`.
    Object.values(signInGifts).forEach((awards, i) => {
      const isGiven = i < AccAward.length;
      this.gifts[i]?.fill(awards, isGiven);
      const stamp = this.stamps[i];
      if (stamp) stamp.node.active = isGiven;
    });
    // If the table has no row for the player's VIP level, the cells show level 0 and a multiple of
    // 1.
    const { VIP: vip = 0, TImes: times = 1 } = this.month.times[UserData.VipLevel()] ?? {};
    // Days are counted from 0, and the length of SignDay is the next day to sign. With two signed,
    // 0 and 1 are 'signed' and 2 is 'today'. Once today is signed the length is 3, and day 3 stays
    // 'ahead' because of IsSigned.
    const stateOf = (day: number) => (day < SignDay.length ? 'signed' : day === SignDay.length && !IsSigned ? 'today' : 'ahead');
    this.list.fill(this.month.days.map(({ Award: [item, count] }, day) => ({ item, count, vip, times, state: stateOf(day) })));
  }

  private showGifts(): void {
    // The label holds JSON and not plain text, so a translation that breaks its syntax would throw
    // here.
    const gifts: { Describe: string }[] = JSON.parse(i18nMgr._getLabel(this.month.gifts)).Accumulate;
    // Cutting the list to the number of labels keeps the index below within bounds, which the cast
    // relies on.
    gifts.slice(0, this.labGiftDecLst.length).forEach(({ Describe }, i) => {
      (this.labGiftDecLst[i] as Label).string = Describe;
    });
  }
}
