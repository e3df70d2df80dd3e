/*
 * Runs the page of a daily pool: the player stakes items today and asks for a share of the pool a
 * day later. One answer, `CSYuanJieJinShengInfo`, feeds nearly everything shown: `onReceiveInfo`
 * stores it in `info`, sets the faces and marks, and fills the list of the selected pool. The
 * buttons send requests or open windows, and a timer runs `tick` once a second, which moves the
 * countdown and asks again when it has run out. The faces in `stakes` are also the record of what
 * the player has selected, so `onJoinBtnClicked` reads the choice back from them.
 */
import type { Rows } from '#common/forms/Rows';
import { played } from '#common/forms/reveal';
import { book, tellPurse } from '#common/items/awards';
import type { CommProp } from '#common/items/CommProp';
import { ownedOf } from '#common/items/purse';
import { Mgr } from '#common/Mgr';
import { PageBase } from '#common/page/PageBase';
import { type Refusals, tellRefusal } from '#common/page/refusals';
import { Alert } from '#common/windows/Alert';
import { ConfigTables } from '#data/ConfigTables';
import type { Skeleton } from '#engine/animation/Skeleton';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { fmtSecToHHMMSS } from '#GameUtils/durations';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { shortNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import { outcomeOf } from '#proto/answers';
import type { ResponseOf } from '#proto/messages';
import { shareStates, voyageStates } from '#rules/states';
import type { InPool } from './FateCell';

type Info = ResponseOf<'CSYuanJieJinShengInfo'>;

/**
 * Shared by the info, reward, stake and share requests. The share request adds its own text for
 * `done`.
 */
const refusals: Refusals<'CSYJJSJoin'> = {
  unknown: '获取用户信息失败',
  early: '累计签到天数不足',
  taken: '已领取过奖励',
  twice: '结缘道具重复投入',
  tooFew: '结缘道具不足',
  noMoreStakes: '开奖阶段不可结缘',
  noMoreShares: '开奖阶段不可瓜分',
  noStake: '昨日未结缘，今日不可瓜分！',
};
/** The states of rewards for several days in a row. */
const { claimable, claimed } = voyageStates;
const { none, open, shared } = shareStates;

/** The fate of life: players put items into today's pool, and share its contents on the next day. */
export class Activity3068 extends PageBase {
  readonly dayLab!: Label;
  readonly numLab!: Label;
  readonly timeLab!: Label;
  /**
   * Each face is `taken`, `today` or `ahead`, set from the state at the same index in
   * `SignRewardStatus`.
   */
  readonly days!: Faces[];
  readonly got!: Node[];
  readonly dayItems!: CommProp[];
  readonly dayTexts!: Label[];
  /** Cover the rewards that can be claimed. A tap on any other reward explains it. */
  readonly claims!: Node[];
  readonly list!: Rows<InPool>;
  readonly guafenBtn!: Node;
  /** The panel in which the player puts items into the pool. */
  readonly jyNode!: Node;
  /**
   * A face is `off`, `on` (selected, not yet sent) or `in` (already in the pool).
   */
  readonly stakes!: Faces[];
  /** The marks on items that the player has put in. */
  readonly yu!: Node[];
  readonly stakeItems!: CommProp[];
  readonly stakeTexts!: Label[];
  readonly well!: Skeleton;

  /**
   * The index of a row is also the index into `stakes`, `stakeItems`, `stakeTexts` and `yu`, and
   * the `place` that `onStake` gets, so the order of the rows must match the order in the scene.
   */
  private readonly costs = ConfigTables.find('cfgyjjs');
  private readonly rewards = ConfigTables.find('cfgyjjsqd');
  /**
   * Null until the first answer that isn't refused. Until then the share button and the countdown
   * do nothing.
   */
  private info: Info | null = null;
  /** The items that are chosen for the pool. */
  private chosen: typeof this.costs = [];
  /**
   * The server time in seconds at which the countdown ends. 0 means that there is no countdown.
   */
  private ends = 0;
  /** The pool that is shown: 0 for yesterday's, 1 for tomorrow's. */
  private pool = 0;

  override onLoad(): void {
    this.rewards.forEach(({ Days, Award: [[id]] }, i) => {
      this.dayItems[i]?.setData({ id }, true);
      const label = this.dayTexts[i];
      if (label) say(label, 'fate_day', Days);
    });
    this.costs.forEach(({ Cost: [id, count] }, i) => {
      this.stakeItems[i]?.setData({ id });
      const label = this.stakeTexts[i];
      if (label) label.string = shortNumber(count);
    });
    this.asks('CSYuanJieJinShengInfo', (info) => this.onReceiveInfo(info));
    this.earns('CSYJJSGetReward', undefined, { refusals });
    // Called even if the page was closed before the answer came. The items are spent in any case.
    this.earns('CSYJJSJoin', (answer) => {
      // Staked items leave the purse as negative counts: a cost of 5 is booked as -5. A refused
      // request books nothing.
      if (outcomeOf('CSYJJSJoin', answer) === 'done') {
        book(this.chosen.map(({ Cost: [ID, count] }) => ({ ID, Counts: -count })));
        tellPurse();
      }
      return [];
    });
    this.hears('CSYJJSGuaFen', (answer) => {
      tellRefusal('CSYJJSGuaFen', answer, { ...refusals, done: '瓜分成功！今日23点50分后，您将可通过邮箱领取奖励！' });
      if (outcomeOf('CSYJJSGuaFen', answer) === 'done') Alert.alertTxt('今日23点50分后，您将可通过邮箱领取奖励！');
      // Also runs after a refusal, so that the button's state is brought up to date in either
      // case.
      this.refresh();
    });
    this.schedule(() => this.tick(), 1);
  }

  /** `place` is the index of the reward. */
  onDay(_event: unknown, place: string): void {
    // The server expects the number of days from the table, not the index of the reward.
    this.sends('CSYJJSGetReward', { Day: this.rewards[Number(place)]?.Days });
  }

  onTogChecked(_event: unknown, pool: string): void {
    // Switching pools sends nothing: the list is filled again from the stored `info`.
    this.pool = Number(pool);
    this.setRewardsList();
  }

  onGuaFenBtnClicked(): void {
    if (!this.info) return;
    // A state that the server leaves out counts as `none`, so the player still gets an
    // explanation.
    const { GuaFenBtnState = none, Status } = this.info;
    if (Status === shared || GuaFenBtnState === open) this.sends('CSYJJSGuaFen');
    else if (GuaFenBtnState === none) Alert.alertTxt('您昨日未参与结缘，无法瓜分奖励！立刻参与结缘，明日即可瓜分奖励哦！');
    else if (GuaFenBtnState === shared) Alert.alertTxt(i18nMgr._getLabel('fate_sent_in', [this.timeLeft()]));
  }

  onGoBtnClicked(): void {
    this.jyNode.active = true;
  }

  onHideBtnClicked(): void {
    // The panel stays open until its animation has ended.
    if (!this.well.node.active) this.jyNode.active = false;
  }

  onFuDaiBtnClicked(): void {
    Mgr.showWin2('Win2JieYuanLiBaoBuy');
  }

  onStake(_event: unknown, place: string): void {
    const face = this.stakes[Number(place)];
    // A place without a row in the table yields item 0 at a count of 0 instead of failing.
    const [id, count] = this.costs[Number(place)]?.Cost ?? [0, 0];
    if (!face || face.shown === 'in') return;
    // Checked only when an item is being selected, so it can be deselected at any balance. Owning
    // exactly the cost is enough: with a cost of 5, a balance of 5 passes and 4 leads to the offer
    // of the pack.
    if (face.shown === 'off' && ownedOf(id) < count) {
      Alert.alertTxt('您的道具不足，无法结缘！', () => this.onFuDaiBtnClicked(), true);
    } else {
      face.shown = face.shown === 'off' ? 'on' : 'off';
    }
  }

  onJoinBtnClicked(): void {
    // Items that are `in` are left out, so a player can stake some now and others later the same
    // day.
    const chosen = this.costs.filter((_, i) => this.stakes[i]?.shown === 'on');
    if (this.stakes.every(({ shown }) => shown === 'in')) Mgr.alertTxt('今日结缘完毕，请明天再来！');
    else if (chosen.length === 0) Mgr.alertTxt('请选择道具！');
    else this.plays(() => this.join(chosen));
  }

  private async join(chosen: typeof this.costs): Promise<void> {
    // Must be set before the request is sent, because the `CSYJJSJoin` handler in `onLoad` reads
    // it to book the cost.
    this.chosen = chosen;
    const answer = await this.ask('CSYJJSJoin', { Id: chosen.map(({ Id }) => Id) });
    // After a refusal the panel stays open and the selection stays as it was.
    if (tellRefusal('CSYJJSJoin', answer, refusals)) return;
    // The panel is hidden only after the animation. Until then `onHideBtnClicked` refuses to close
    // it as long as the well's node is active.
    await played(this.well, '1');
    this.well.node.active = false;
    this.jyNode.active = false;
    Alert.alertTxt('恭喜您今日结缘成功！明日23点50分前请记得来瓜分奖励哦！');
  }

  private onReceiveInfo(info: Info): void {
    if (tellRefusal('CSYuanJieJinShengInfo', info, refusals)) return;
    const { TotalSignDays = 0, ShowNum = 0, EndTs = 0, SignRewardStatus, PersonalPool } = info;
    this.info = info;
    // `EndTs` is the number of seconds left, not a point in time: 90 at server time 1000 gives
    // 1090. A negative value means that the pool is being shared and is kept as 0.
    this.ends = EndTs < 0 ? 0 : GlobalTimer.getServerTimeM() + EndTs;
    say(this.dayLab, 'fate_days', TotalSignDays);
    // Pads to seven digits: 4210 becomes 0004210. Longer numbers aren't cut.
    this.numLab.string = `${ShowNum}`.padStart(7, '0');
    this.days.forEach((face, i) => {
      const state = SignRewardStatus[i];
      const stamp = this.got[i];
      if (stamp) stamp.active = state === claimed;
      const claim = this.claims[i];
      if (claim) claim.active = state === claimable;
      face.shown = state === claimed ? 'taken' : state === claimable ? 'today' : 'ahead';
    });
    this.stakes.forEach((face, i) => {
      const isIn = (PersonalPool[i]?.Value ?? 0) > 0;
      const stamp = this.yu[i];
      if (stamp) stamp.active = isIn;
      // An item that is `on` but not in the pool keeps its face, otherwise a refresh would undo
      // the player's selection. `in` falls back to `off` once the server no longer reports a
      // stake, as for a new pool.
      if (isIn || face.shown === 'in') face.shown = isIn ? 'in' : 'off';
    });
    // Reads `info` and `ends`, as does `showTime`, so both have to be set before.
    this.setRewardsList();
    this.showTime();
  }

  private setRewardsList(): void {
    // Before the first answer all three pools are empty, and so is the list.
    const { YesterdayPool = [], TomorrowPool = [], PersonalPool = [] } = this.info ?? {};
    const own = PersonalPool.filter(({ Value = 0 }) => Value > 0).map(({ Id }) => Id);
    this.guafenBtn.active = this.pool === 0;
    this.list.fill(
      (this.pool === 0 ? YesterdayPool : TomorrowPool).map(({ Id, PropId = 0, Value = 0 }) => ({
        item: PropId,
        value: Value,
        isOwn: this.pool === 1 && own.includes(Id),
      })),
    );
  }

  private timeLeft(): string {
    // Stops at zero while the answer to the next request is still under way.
    return fmtSecToHHMMSS(Math.max(0, this.ends - GlobalTimer.getServerTimeM()));
  }

  /** Updates the countdown. When the time is over, asks the server what comes next. */
  private tick(): void {
    if (!this.info) return;
    this.showTime();
    // Asks again every second until an answer brings a later end. With `ends` at 0 it doesn't ask
    // at all.
    if (this.ends > 0 && this.ends <= GlobalTimer.getServerTimeM()) this.refresh();
  }

  /** While the pool is being shared there is no countdown. */
  private showTime(): void {
    if (this.ends === 0) say(this.timeLab, '今生奖励瓜分中');
    else say(this.timeLab, 'fate_ends', this.timeLeft());
  }
}
