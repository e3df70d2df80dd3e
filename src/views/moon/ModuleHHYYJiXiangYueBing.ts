/*
 * Shows one mooncake pack at a time, with the state of its current round: pool, number of buyers
 * and the player's own purchases. The chosen place is the shared state: it selects the payment
 * row, the picture, the goods of the buy button and the id sent to the server. What the payment
 * table knows is drawn at once, and the round's figures follow with the answer.
 */
import type { NumericScrolling } from '#common/counters/NumericScrolling';
import type { BuyButton } from '#common/forms/BuyButton';
import type { ItemStrip } from '#common/forms/ItemStrip';
import { Mgr } from '#common/Mgr';
import { PageBase } from '#common/page/PageBase';
import { setSpriteFrame } from '#common/res/loading';
import { FuncCfg } from '#data/FuncCfg';
import type { ProgressBar } from '#engine/controls/ProgressBar';
import type { Sprite } from '#engine/draw/Sprite';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import { OfferFamily } from '#rules/OfferFamily';
import { prizeOf } from '#rules/offerPrize';

/** Sells five mooncake packs. When enough players have bought one of them, some of these players share its pool. */
export class ModuleHHYYJiXiangYueBing extends PageBase {
  readonly title!: Label;
  readonly cake!: Sprite;
  readonly awards!: ItemStrip;
  readonly pool!: NumericScrolling;
  readonly bar!: ProgressBar;
  readonly buyers!: Label;
  readonly joined!: Label;
  readonly own!: Label;
  readonly buy!: BuyButton;
  readonly buying!: Faces;
  readonly over!: Label;

  private readonly rows = FuncCfg.getPaymentCfg(OfferFamily.Mooncakes);
  private chosen = 0;

  override onLoad(): void {
    this.asks(
      'CSGetJiXiangYueBing',
      ({ BuyNum = 0, TotalNum = 1, Jackpot = 0, BuyTimes = 0, LimitTimes = 0, JoinRound = 0, LimitRound = 0 }) => {
        this.pool.setData(Jackpot);
        // The default covers a missing total, and the fallback a total of 0, which would otherwise
        // divide by zero. With 30 of 120 bought the bar stands at 0.25.
        this.bar.progress = BuyNum / (TotalNum || 1);
        this.buyers.string = `${i18nMgr._getLabel('game_1255')} ${BuyNum}/${TotalNum}`;
        say(this.joined, 'game_1256', BuyNum);
        say(this.own, 'game_1257', BuyTimes);
        // The limit on rounds comes first, so its message wins when both limits are reached.
        // Without a reason the buy button stays open.
        const reason = JoinRound >= LimitRound ? 'game_1258' : BuyTimes >= LimitTimes ? 'game_1259' : null;
        this.buying.shown = reason ? 'over' : 'open';
        if (reason) say(this.over, reason);
      },
      () => ({ Id: this.rows[this.chosen]?.id }),
    );
    this.showPack();
  }

  /**
   * The place counts from 0 and arrives as text. It must be stored before the refresh, because the
   * request reads the chosen row's id.
   */
  onToggle(_event: unknown, place: string): void {
    this.chosen = Number(place);
    this.showPack();
    this.refresh();
  }

  onRecord(): void {
    const id = this.rows[this.chosen]?.id ?? 0;
    Mgr.showWin2('Win2HHYYJiXiangYueBingRecode', (_window, record) => (record.recodeId = id));
  }

  /**
   * If the table has no row for the place, the previous pack stays on screen.
   */
  private showPack(): void {
    const row = this.rows[this.chosen];
    if (!row) return;
    say(this.title, row.gift_title_res);
    // Pictures count from 1, so place 2 shows mooncake_3.
    setSpriteFrame(this.cake, `res/img/hhyy/mooncake_${this.chosen + 1}`);
    this.awards.fill(prizeOf(row));
    this.buy.goods = row.id;
  }
}
