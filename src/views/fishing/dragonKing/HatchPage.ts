/*
 * Shows the dragon king's nests and sends what the player does with them. The server's list of
 * eggs is kept in `eggs`, and both the drawing and the taps work out a nest's state from it and
 * the server's clock, so they agree at any moment. A tap leads to a choice window or straight to
 * the award, depending on that state. The choice comes back through `hatch`, whose answer replaces
 * the list and the counts in the bag.
 */
import type { Countdown } from '#common/counters/Countdown';
import type { LogEntry } from '#common/forms/LogLine';
import type { PayButton } from '#common/forms/PayButton';
import type { Rows } from '#common/forms/Rows';
import { awardItems } from '#common/items/awardItems';
import { Mgr } from '#common/Mgr';
import { PageBase } from '#common/page/PageBase';
import { type Refusals, tellReason } from '#common/page/refusals';
import { BagData } from '#data/BagData';
import { PlayerRecord } from '#data/PlayerRecord';
import { guarded } from '#engine/report';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { shortNumber } from '#GameUtils/numbers';
import { SocketMananger } from '#network/socket/SocketMananger';
import type { ResponseOf } from '#proto/messages';
import { Nest, nestAt } from '#rules/dragonKing';
import { ItemId } from '#rules/ItemId';
import { priceCall } from './callPrice';
import { hatchLog } from './hatchLog';

/** The ways to hatch an egg, as they are sent to the server. */
export enum Hatch {
  /**
   * The values go out as the `Type` of `getHyperionHatchReq`, so they must not be renumbered.
   */
  InTime = 0,
  Sooner = 1,
  AtOnce = 2,
}

/**
 * The names must match the faces of the nests, because `draw` assigns them to `shown`.
 */
const faces: Readonly<Record<Nest, string>> = {
  [Nest.Empty]: 'empty',
  [Nest.Hatching]: 'hatches',
  [Nest.Waiting]: 'waits',
  [Nest.Hatched]: 'hatched',
};
/** The texts for refused requests. */
const refusals: Refusals<'getHyperionHatchReq'> = {
  tooFewCoins: 'tip_601',
  tooFewHourglasses: 'tip_602',
  tooFewTokens: 'tip_603',
  wrongState: 'tip_604',
};

/** The page with five nests, in which eggs hatch one after the other. */
export class HatchPage extends PageBase {
  readonly dragonCoin!: Label;
  readonly extraDragonCoin!: Label;
  readonly callBtn!: PayButton;
  /**
   * The place in this list and in `times` is the server's GoodsID less 1.
   */
  readonly nests!: Faces[];
  /** The time that each egg still needs. */
  readonly times!: Countdown[];
  readonly log!: Rows<LogEntry>;

  /**
   * As the server last told it: in any order, and without an entry for some nests. Look eggs up
   * with `eggIn`, not by index.
   */
  private eggs: ResponseOf<'getHyperionInfo'>['Info'] = [];

  override onLoad(): void {
    priceCall(this.callBtn);
    this.hears('onHyperionCallScoreResp', () => this.refresh());
    this.asks('getHyperionInfo', ({ Info }) => this.show(Info));
    this.asks('onHyperionScoreResp', ({ HyperionScore = 0, DayExtraScore = 0 }) => {
      PlayerRecord.setDragonKingCoin(HyperionScore);
      this.dragonCoin.string = shortNumber(HyperionScore);
      this.extraDragonCoin.string = shortNumber(DayExtraScore);
    });
    // The points are added as one more item, so that they are shown together with the rest of the
    // award.
    this.earns('getHyperionAwardReq', ({ Info, Integral }) => [...awardItems(Info), { ID: ItemId.HatchingPoints, Counts: Integral }], {
      refusals: { failed: 'game_476' },
    });
    this.schedule(() => this.draw(), 1);
    this.showLog();
    // The arrow drops whatever the notification passes, which would otherwise be taken for
    // `lines`. The log is then read afresh.
    LNotificationCenter.addObserver(this, NotifyKey.ON_LONGWANG_RECORD, () => this.showLog());
  }

  showLog(lines: readonly string[] = hatchLog()): void {
    this.log.fill(lines.map((text) => ({ text })));
  }

  /** Calls the dragon king himself. */
  onCall(): void {
    SocketMananger.send('callHyperion');
  }

  /**
   * `place` is the nest's number as text, counted from 1. A waiting egg fits none of the cases, so
   * a tap on it does nothing.
   */
  onNest(_event: unknown, place: string): void {
    const slot = Number(place);
    const egg = this.eggIn(slot);
    // Handed to the choice windows, which call it later. The nest is fixed by the tap, and only
    // the way to hatch is left open.
    const hatch = (how: Hatch) => guarded('egg', () => this.hatch(slot, how));
    const state = this.stateOf(egg);
    if (state === Nest.Empty) Mgr.showWin2('Win2DragonEgghatch', (_window, choice) => choice.init(hatch));
    if (state === Nest.Hatching) Mgr.showWin2('Win2DragonEgghatchSpeedup', (_window, choice) => choice.init(egg?.ExpireTime ?? 0, hatch));
    if (state === Nest.Hatched) this.sends('getHyperionAwardReq', { GoodsID: slot });
  }

  private async hatch(GoodsID: number, Type: Hatch): Promise<void> {
    const answer = await this.ask('getHyperionHatchReq', { GoodsID, Type });
    if (!tellReason('getHyperionHatchReq', answer, refusals)) {
      // The answer holds what the player has left, not what was spent, and a missing count means
      // 0. It may therefore only be read when the request wasn't refused.
      const { Info, Token = 0, Hourglass = 0 } = answer;
      BagData.setItemCnt(ItemId.HatchingToken, Token);
      BagData.setItemCnt(ItemId.TimeHourglass, Hourglass);
      this.show(Info);
    }
    this.refresh();
  }

  private show(eggs: ResponseOf<'getHyperionInfo'>['Info']): void {
    this.eggs = eggs;
    this.draw();
  }

  /** Shows the nests. Called every second, because eggs hatch by the server's clock without any message. */
  private draw(): void {
    for (const [i, nest] of this.nests.entries()) {
      // Nests are counted from 1: the first in the list shows the egg with the GoodsID 1. Without
      // an egg the nest is drawn as empty.
      const egg = this.eggIn(i + 1);
      const state = faces[this.stateOf(egg)];
      if (nest.shown === state) continue;
      nest.shown = state;
      if (egg?.ExpireTime) this.times[i]?.count(egg.ExpireTime);
    }
  }

  private eggIn(slot: number): (typeof this.eggs)[number] | undefined {
    return this.eggs.find(({ GoodsID }) => GoodsID === slot);
  }

  /** The state that the server has told. An egg that hatches or waits has gone on since then. */
  private stateOf({ Type = Nest.Empty, InserTime, ExpireTime }: Partial<(typeof this.eggs)[number]> = {}): Nest {
    const goesOn = Type === Nest.Hatching || Type === Nest.Waiting;
    return goesOn ? nestAt(InserTime, ExpireTime, GlobalTimer.getServerTimeM()) : Type;
  }
}
