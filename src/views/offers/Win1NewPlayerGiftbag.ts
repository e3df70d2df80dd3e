/*
 * Fills a paged window with the newcomers' packs and keeps the buy button in step with the page
 * and with what was bought. The chosen pack comes from `onTab` and the bought goods from the
 * shop's answer. Both end in `show`, which draws from the two fields, so either may come first.
 * The same answer also starts the countdown.
 */
import type { Countdown } from '#common/counters/Countdown';
import type { BuyButton } from '#common/forms/BuyButton';
import type { ItemStrip } from '#common/forms/ItemStrip';
import type { Pages, PageTab } from '#common/forms/Pages';
import { WinBase } from '#common/windows/WinBase';
import { FuncCfg } from '#data/FuncCfg';
import { PlayerRecord } from '#data/PlayerRecord';
import { StepPaymentData } from '#data/StepPaymentData';
import type { Label } from '#engine/text/Label';
import { fmtSecToHHMMSS } from '#GameUtils/durations';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { fullNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import { ItemId } from '#rules/ItemId';
import { newcomersDays } from '#rules/newcomers';
import { OfferFamily } from '#rules/OfferFamily';
import { prizeCount, prizeOf } from '#rules/offerPrize';
import type { OfferRow } from '#rules/Tables';

interface PackTab extends PageTab {
  readonly pack: OfferRow;
}

/** Sells packs during a new player's first days. Each can be bought once. */
export class Win1NewPlayerGiftbag extends WinBase {
  readonly pages!: Pages;
  readonly gold!: Label;
  readonly items!: ItemStrip;
  readonly buy!: BuyButton;
  readonly time!: Countdown;

  private pack: OfferRow | null = null;
  /**
   * Empty until the shop answers, so until then a pack counts as not yet bought.
   */
  private bought: readonly number[] = [];

  override onLoad(): void {
    this.asks('ShopItemList', ({ FirstRecharge }) => {
      this.bought = FirstRecharge;
      this.show();
      this.showTime();
    });
    // A purchase can end the whole offer, and then the window has nothing left to sell.
    LNotificationCenter.addObserver(this, NotifyKey.ON_PLAYER_GIFTBAG_RECHANGE, () => {
      if (!StepPaymentData.playerGiftbagIsShow()) this.close();
    });
    this.pages.fill(FuncCfg.getPaymentCfg(OfferFamily.Newcomers).map((pack): PackTab => ({ text: pack.gift_title_res, pack })));
  }

  onTab({ pack }: PackTab): void {
    this.pack = pack;
    this.show();
  }

  private show(): void {
    const { pack } = this;
    // The shop's answer can arrive before a tab was chosen.
    if (!pack) return;
    this.gold.string = fullNumber(prizeCount(pack, ItemId.Gold));
    // Gold has its own label above, so it is left out of the strip and not shown twice.
    this.items.fill(prizeOf(pack).filter(([item]) => item !== ItemId.Gold));
    this.buy.goods = pack.id;
    this.buy.setLeft(this.bought.includes(pack.id) ? 0 : 1);
  }

  /** Shows the time that is left: in days, and on the last day in hours. */
  private showTime(): void {
    // Fixed when the answer arrives, not at each tick. If `newcomersDays` were 7, RegistDay 5
    // would give 2 and show days, while RegistDay 7 would give 0 and show the clock.
    const days = newcomersDays - PlayerRecord.RegistDay();
    this.time.write = (seconds) => (days > 0 ? i18nMgr._getLabel('common_22', [days]) : fmtSecToHHMMSS(seconds));
    // `count` takes the end as a time in seconds, but `getMidnight` returns milliseconds. The
    // countdown runs to midnight even while the label shows days.
    this.time.count(GlobalTimer.getMidnight() / 1000);
  }
}
