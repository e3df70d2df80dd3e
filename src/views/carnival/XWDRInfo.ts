import type { Countdown } from '#common/counters/Countdown';
import type { NumericScrolling } from '#common/counters/NumericScrolling';
import type { BuyButton } from '#common/forms/BuyButton';
import type { ItemStrip } from '#common/forms/ItemStrip';
import type { PayButton } from '#common/forms/PayButton';
import { type Awards, awardItems } from '#common/items/awardItems';
import { Mgr } from '#common/Mgr';
import { alertTxt } from '#common/navigation/overlays';
import { PageBase } from '#common/page/PageBase';
import { tellRefusal } from '#common/page/refusals';
import type { Skeleton } from '#engine/animation/Skeleton';
import type { ProgressBar } from '#engine/controls/ProgressBar';
import type { Toggle } from '#engine/controls/Toggle';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { AudioManager } from '#GameUtils/AudioManager';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { say } from '#i18n/say';
import type { ResponseOf } from '#proto/messages';
import type { AwardItem } from '#rules/AwardItem';
import { DOLL_TIMES, dollLevels } from '#rules/carnival';
import { ItemId } from '#rules/ItemId';
import { diamondsLeft } from '../activities/trades/holdings';
import { Win2PoolNode } from '../fishing/pools/Win2PoolNode';

/** Seconds until the machine has released the dolls, and until the pack that they bring is requested. */
const [grab, seen] = [3.67, 0.5];
const [free, paid] = [1, 2];

/** The carnival's doll machine. The caught dolls make a pack that the player can buy. Buying enough packs opens a pool. */
export class XWDRInfo extends PageBase {
  readonly levels!: Toggle[];
  readonly machine!: Skeleton;
  readonly share!: Label;
  readonly pool!: NumericScrolling;
  readonly pack!: ItemStrip;
  /** Explains what dolls are good for. Shown while there is no pack. */
  readonly hint!: Node;
  /** Shows how often the pack can still be bought, and the button for it. */
  readonly offer!: Node;
  /** The dolls that have just been caught, with their numbers. */
  readonly dolls!: Node[];
  readonly caught!: Label[];
  /** What a rare doll adds to the pack. Its button shows how long the extra is valid; a tap on it shows or hides the details. */
  readonly special!: Node;
  readonly detail!: Node;
  readonly extras!: ItemStrip;
  readonly clocks!: Countdown[];
  readonly limit!: Label;
  readonly buy!: BuyButton;
  readonly steps!: ProgressBar;
  readonly stepText!: Label;
  /** Shows how many packs are missing for the pool, or the button that opens it. */
  readonly prize!: Faces;
  /** Shown while the player has to wait for the next free attempt. */
  readonly waiting!: Node;
  readonly nextFree!: Countdown;
  readonly freeCount!: Label;
  readonly pay!: PayButton;

  private level = 0;
  private info: ResponseOf<'XianWaInfoReq'> | null = null;

  override onLoad(): void {
    this.asks(
      'XianWaInfoReq',
      (info) => this.show(info),
      () => ({ ID: this.goods }),
    );
    this.earns('XianWaGetReq', (answer) => diamondsLeft(answer, answer.Diamond));
    this.earns('XianWaAwardReq', ({ Score = 0 }) => (Score > 0 ? [ItemId.Gold, Score] : null), { refusals: 'game_1022' });
    this.buy.allows = () => this.mayBuy();
    this.showDolls([]);
    this.showLevel();
  }

  /** True while the machine is running. The level can't be changed then, because the pack belongs to the level of its dolls. */
  set isResting(isResting: boolean) {
    for (const level of this.levels) Object.assign(level, { greyWhenOff: false, interactable: !isResting });
  }

  onToggleChecked(_event: unknown, level: string): void {
    if (this.level === Number(level)) return;
    this.level = Number(level);
    this.info = null;
    this.showLevel();
    this.refresh();
  }

  onSpecialItemClicked(): void {
    this.detail.active = !this.detail.active;
  }

  onFree(): void {
    this.catch(free);
  }

  onPaid(): void {
    this.catch(paid);
  }

  onStartBtnClicked(): void {
    this.plays(async () => {
      const { ResCode = 0, ID, Score } = await this.ask('XianWaAwardReq', { ID: this.goods });
      if (ResCode !== 0) return;
      await Mgr.showWin('Win2/Win2PoolNode', (window) => window.getComponent(Win2PoolNode)?.setWinInfo({ ID, Score }));
      await this.celebrate();
    });
  }

  onRecordBtnClicked(): void {
    const { goods } = this;
    Mgr.showWin2('Win2JNHXianWaJiLu', (_window, record) => (record.goods = goods));
  }

  private get goods(): number {
    return dollLevels[this.level]?.goods ?? 0;
  }

  private catch(Type: number): void {
    this.plays(async () => {
      const answer = await this.ask('XianWaGetReq', { ID: this.goods, Type });
      if (tellRefusal('XianWaGetReq', answer, { failed: 'game_1495', poolFirst: 'game_1496' }, 'game_1495')) return;
      this.showPack(null);
      this.showExtras([], 0);
      this.hint.active = false;
      AudioManager.sound('effect/jianianhua/zhuawawa');
      this.machine.setAnimation(0, '02');
      this.machine.addAnimation(0, '01', true);
      await this.wait(grab);
      this.showDolls(answer.WaWaID);
      await this.wait(seen);
    });
  }

  private mayBuy(): boolean {
    const { CfgProp, BuyTimes = 0, LeftBuyTimes = 0 } = this.info ?? {};
    const isReady = awardItems(CfgProp).length > 0 && BuyTimes < DOLL_TIMES;
    if (LeftBuyTimes >= DOLL_TIMES) alertTxt('tip_1033');
    else if (!isReady) alertTxt('game_1024');
    return isReady && LeftBuyTimes < DOLL_TIMES;
  }

  private showLevel(): void {
    const level = dollLevels[this.level];
    if (!level) return;
    this.share.string = level.share.map((part) => `${Math.round(100 * part)}%`).join('-');
    this.pay.cost = [ItemId.Diamonds, level.cost];
    this.buy.goods = level.goods;
    this.showPack(null);
    this.showExtras([], 0);
  }

  private showPack(awards: Awards): void {
    this.pack.fill(awards);
    const hasPack = awardItems(awards).length > 0;
    this.hint.active = !hasPack;
    this.offer.active = hasPack;
  }

  private showExtras(awards: readonly AwardItem[], until: number): void {
    this.special.active = awards.length > 0;
    if (!this.special.active) this.detail.active = false;
    this.extras.fill(awards);
    this.clocks.forEach((clock, i) => {
      if (this.special.active) clock.count(until, i === 0 ? () => this.refresh() : null);
    });
  }

  private show(info: ResponseOf<'XianWaInfoReq'>): void {
    const { CfgProp, VariantCfgProp, VariantLeftSeconds = 0, LeftBuyTimes = 0, BuyTimes = 0, LeftTimes = 0, LeftSeconds = 0 } = info;
    this.info = info;
    this.pool.setData(info.GrandPrix ?? 0);
    // The dolls have been turned into the pack.
    this.showDolls([]);
    this.showPack(CfgProp);
    const now = GlobalTimer.getServerTimeM();
    this.showExtras(awardItems(VariantCfgProp), now + VariantLeftSeconds);
    this.limit.string = `${BuyTimes}/${DOLL_TIMES}`;
    this.prize.shown = LeftBuyTimes >= DOLL_TIMES ? 'open' : 'way';
    this.steps.progress = LeftBuyTimes / DOLL_TIMES;
    say(this.stepText, 'game_1021', LeftBuyTimes);
    this.freeCount.string = `${LeftTimes}`;
    this.waiting.active = LeftSeconds > 0;
    this.nextFree.count(now + LeftSeconds, LeftSeconds > 0 ? () => this.refresh() : null);
  }

  private showDolls(counts: readonly number[]): void {
    for (const [i, doll] of this.dolls.entries()) {
      const label = this.caught[i];
      doll.active = (counts[i] ?? 0) > 0;
      if (label) label.string = `${counts[i] ?? 0}`;
    }
  }
}
