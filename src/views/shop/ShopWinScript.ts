/*
 * Runs a window with two levels of tabs: main toggles, and under each the pages whose type belongs
 * to it. `setShowType` has to be called before `onLoad`, which picks the tabs, checks the toggle
 * and fills the pages. From then on `last` remembers a page for each main tab, so that switching
 * back returns to it. Money, VIP progress and the free gift are drawn on loading and again when
 * their notifications arrive.
 */
import { ShopManager, ShopType } from '#common/charges/ShopManager';
import type { Countdown } from '#common/counters/Countdown';
import type { Pages, PageTab } from '#common/forms/Pages';
import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import { FuncCfg, vipPoints } from '#data/FuncCfg';
import { PlayerRecord } from '#data/PlayerRecord';
import { StepPaymentData } from '#data/StepPaymentData';
import type { ProgressBar } from '#engine/controls/ProgressBar';
import type { Toggle } from '#engine/controls/Toggle';
import type { Label } from '#engine/text/Label';
import type { TouchEvent } from '#engine/touch/TouchEvent';
import type { Faces } from '#GamePrefab/Faces';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { fullNumber } from '#GameUtils/numbers';

/**
 * A tab that also knows the `ShopType` of its page. `mainOf` compares this number to decide under
 * which main toggle the tab stands.
 */
export interface ShopTab extends PageTab {
  readonly type: number;
}

/** The main tab to which a page belongs: 0 for gold and diamonds, 1 for packs. */
const mainOf = (type: number) => Number(type > ShopType.diamonds);

/** Sells gold, diamonds and packs, and shows how much is missing for the next VIP level. */
export class ShopWinScript extends WinBase {
  /**
   * The index is the number of the main tab, as in `last`.
   */
  readonly mains!: Toggle[];
  readonly pages!: Pages;
  readonly coinLabel!: Label;
  readonly diamondLabel!: Label;
  readonly labCurVipLevel!: Label;
  readonly labNextVipLevel!: Label;
  readonly pbVip!: ProgressBar;
  readonly labPbVip!: Label;
  /** Shows the free pack of the day, or the time until the next one. */
  readonly gift!: Faces;
  readonly countdown!: Countdown;

  /**
   * Read only while the window loads. A later change doesn't switch the page.
   */
  private type: number = ShopType.gold;
  private tabs: readonly ShopTab[] = [];
  /** For each main tab, the page that was open last. */
  private readonly last: number[] = [ShopType.gold, ShopType.daily];

  /** Sets the page with which the window opens. */
  setShowType(type: number): void {
    this.type = type;
  }

  override onLoad(): void {
    // The page for cannons is left out when there is no step payment data, unless the window was
    // asked to open with just this page.
    const isThere = ({ type }: ShopTab) => type !== ShopType.cannon || type === this.type || StepPaymentData.getLastAllData().length > 0;
    this.tabs = (this.pages.tabs as readonly ShopTab[]).filter(isThere);
    const main = mainOf(this.type);
    // Has to come before `showMain`, which looks up the page to open here. A window opened with
    // `ShopType.weekly` gets main tab 1, and `last` becomes gold and weekly.
    this.last[main] = this.type;
    const toggle = this.mains[main];
    if (toggle) toggle.isChecked = true;
    this.showMain(main);
    LNotificationCenter.addObserver(this, NotifyKey.ON_UPDATE_USER_INFO, this.showMoney);
    LNotificationCenter.addObserver(this, NotifyKey.REFRESH_SHOP_VIP_INFO, this.showVip);
    LNotificationCenter.addObserver(this, NotifyKey.REFRESH_SHOP_GIFT_INFO, this.showGift);
    // The observers only hear of later changes, so the first values are drawn by hand.
    this.showMoney();
    this.showVip();
    this.showGift();
  }

  /**
   * `main` comes as text, "0" or "1", and has to become a number before it can be compared with
   * the result of `mainOf`.
   */
  onTagChecked(_event: TouchEvent, main: string): void {
    this.showMain(Number(main));
  }

  onPage({ type }: ShopTab): void {
    this.last[mainOf(type)] = type;
  }

  /** Leads to cannons, wings, items and vouchers. */
  onMoreBtnClicked(): void {
    Mgr.showWin2('Win2ShopMore');
  }

  private showMain(main: number): void {
    this.setTitle(main === 0 ? 'new101' : 'game_1642');
    const tabs = this.tabs.filter(({ type }) => mainOf(type) === main);
    // Gives -1 if the remembered page isn't among the tabs, for example because it was filtered
    // out on loading. The first tab is opened then.
    const first = tabs.findIndex(({ type }) => type === this.last[main]);
    this.pages.fill(tabs, Math.max(0, first));
  }

  private showMoney(): void {
    this.coinLabel.string = fullNumber(PlayerRecord.Score());
    this.diamondLabel.string = fullNumber(PlayerRecord.Diamond());
  }

  private showVip(): void {
    const level = PlayerRecord.VipLevel();
    const isTop = PlayerRecord.isMaxVIp();
    const [have, need] = [FuncCfg.getCurRechangeMoney(), FuncCfg.getVipMoney()];
    this.labCurVipLevel.string = `VIP${level}`;
    this.labNextVipLevel.string = isTop ? '' : `VIP${level + 1}`;
    // Both numbers are multiplied by the same factor, so the text and the bar show the same share.
    // With 30 of 120 the bar stands at 0.25.
    this.labPbVip.string = isTop ? 'Max' : `${have * vipPoints}/${need * vipPoints}`;
    // Capped at 1, as the player may already have more than the next level needs. At the top level
    // nothing is divided.
    this.pbVip.progress = isTop ? 1 : Math.min(1, have / need);
  }

  /**
   * `isFreeWaiting` means that the pack is waiting for the player, so true leads to "claim". The
   * countdown is started only in the other case, with the time at which the pack comes again.
   */
  private showGift(): void {
    const isWaiting = ShopManager.instance.isFreeWaiting(ShopType.daily);
    this.gift.shown = isWaiting ? 'claim' : 'wait';
    if (!isWaiting) this.countdown.count(ShopManager.instance.comesAgain(ShopType.daily));
  }
}
