/*
 * Draws the state of the current lottery period from a single server answer, which `show` spreads
 * over the prize, the bar and both lists. The list of holders and that of past draws share one
 * place, and `onTab` only switches between them, since both are already filled.
 */
import type { Rows } from '#common/forms/Rows';
import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import { FuncCfg } from '#data/FuncCfg';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import type { ProgressBar } from '#engine/controls/ProgressBar';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { say } from '#i18n/say';
import type { ResponseOf } from '#proto/messages';
import type { Draw } from './PastDraw';
import { periodName } from './periodName';
import type { Holder, Win2YuQuanFuDaiRightItem } from './Win2YuQuanFuDaiRightItem';

/** Number of digits with which the prize is shown. */
const digits = 6;

/** The window of the lucky bags' draw: the prize, the players with the most codes, and past winners. */
export class Win2YuQuanFuDai extends WinBase {
  readonly timeLab!: Label;
  readonly prize!: Label;
  readonly bar!: ProgressBar;
  readonly progress!: Label;
  readonly tipLab!: Label;
  readonly lists!: Faces;
  readonly holders!: Rows<Holder>;
  readonly selfInfo!: Win2YuQuanFuDaiRightItem;
  readonly draws!: Rows<Draw>;

  override onLoad(): void {
    this.onTab(null, 'holders');
    const level = GameSceneData.getCacheRoomInfo()?.Level ?? 1;
    // A room without a row in the table gets an empty list, so the text is then filled without any
    // values.
    const { Award = [] } = FuncCfg.findCfg('Cfgyqfd').find(({ RoomID }) => RoomID === level) ?? {};
    // Each pair becomes two values in a row: `[1, 0.29]` gives 1 and 29. Rounding is needed
    // because 100 * 0.29 is slightly less than 29 in floating point.
    say(this.tipLab, 'game_1507', ...Award.flatMap(([winners, part]) => [winners, Math.round(100 * part)]));
    this.asks('CSGetLotteryInfo', (info) => this.show(info));
  }

  onTab(_event: unknown, list: string): void {
    this.lists.shown = list;
  }

  onCodes(): void {
    Mgr.showWin3('Win3MyFuDaiMa');
  }

  onShop(_event: unknown, type: string): void {
    Mgr.showShop(Number(type));
  }

  private show(info: ResponseOf<'CSGetLotteryInfo'>): void {
    const { CurCollectLottery = 0, TotalLottery = 0, CurCollectCoupon = 0, MyRank = 0, MyLotteryNum = 0, MyAwardRate = 0 } = info;
    say(this.timeLab, 'game_1508', periodName(info));
    // Keeps the text at six digits: 1234 becomes `001234`, and anything above 999999 is shown as
    // `999999`.
    this.prize.string = `${Math.min(CurCollectCoupon, 10 ** digits - 1)}`.padStart(digits, '0');
    // The lower limit of 1 avoids 0 / 0, which would be NaN, while no total is known.
    this.bar.progress = CurCollectLottery / Math.max(1, TotalLottery);
    this.progress.string = `${CurCollectLottery}/${TotalLottery}`;
    this.holders.fill(
      info.LotteryRank.map(({ NickName: name = '', LotteryNum: codes = 0, AwardRate: rate = 0 }, i) => ({
        place: i + 1,
        name,
        codes,
        rate,
      })),
    );
    // The player's own row comes from separate fields of the answer, so it is filled even if the
    // player is not in the ranking. `MyRank` then falls back to 0, which means no place.
    this.selfInfo.show({ place: MyRank, name: PlayerRecord.NickName(), codes: MyLotteryNum, rate: MyAwardRate, own: true });
    this.draws.fill(info.WinnerRank);
  }
}
