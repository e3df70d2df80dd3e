/*
 * Runs the shop window, from loading its data to starting an exchange. While loading, it asks for
 * the news, the stock and the gifts, and opens a tab. Stock and gifts may arrive in either order:
 * each answer is kept in a field, and showView redraws from what is there, or does nothing until
 * the gifts have come. Purchases with coupons, pearls or tokens all pass through doExChange. The
 * balances are settled by the handler from hearExchanges, whose notification leads back to
 * showView.
 */
import { AppConfig } from '#cfg/AppConfig';
import type { Marquee } from '#common/forms/Marquee';
import type { Rows } from '#common/forms/Rows';
import { Mgr } from '#common/Mgr';
import { Alert } from '#common/windows/Alert';
import { WinBase } from '#common/windows/WinBase';
import { FuncCfg } from '#data/FuncCfg';
import { type Gift, GiftPage, type GiftStock, giftsOn, isStockTold, waresIsExchange } from '#data/giftShop';
import { PlayerRecord } from '#data/PlayerRecord';
import { RecodeData } from '#data/RecodeData';
import { UserConfigData } from '#data/UserConfigData';
import type { Toggle } from '#engine/controls/Toggle';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { shortNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import type { ResponseOf } from '#proto/messages';
import { canRedeem, hearExchanges } from './exchange';
import type { Ware } from './GiftCard';

/** The tabs: the type of gifts, the text below the list, and the tracking point. */
const pages = [
  { type: GiftPage.pearls, hint: 'game_1394', point: 31 },
  { type: GiftPage.hot, hint: 'tip_244', point: 32 },
  { type: GiftPage.goods, hint: 'tip_251', point: 0 },
] as const;

const recordPoint = 30;
/** The number of redeem tokens that can be won in a day, for channels whose setting names none. */
const fewTokens = 10_000;

/** Exchanges coupons, pearls and redeem tokens for items and real goods. */
export class Win1GiftShop extends WinBase {
  readonly quanLabel!: Label;
  readonly zhenzhuLabel!: Label;
  readonly scoreLabel!: Label;
  readonly lingLabel!: Label;
  readonly tabs!: Toggle[];
  readonly list!: Rows<Ware>;
  readonly hint!: Label;
  readonly news!: Marquee;
  readonly lingTip!: Node;
  readonly lingText!: Label;

  /** The index of the tab with which the window opens. */
  showIndex = 0;

  /**
   * Stays -1 if the player's VIP level opens no tab; showView then fills the list with nothing.
   */
  private tab = -1;
  private data: ResponseOf<'GiftInfo'> | null = null;
  /**
   * Null until the stock answer arrives, and passed on as null to waresIsExchange until then.
   */
  private giftUserStockInfo: GiftStock | null = null;
  private infos: string[] = [];

  override onLoad(): void {
    hearExchanges();
    // The cards read the balances only when they are filled, so this redraw is what updates their
    // bars and buttons, too.
    LNotificationCenter.addObserver(this, NotifyKey.ON_UPDATE_USER_INFO, this.showView);
    this.asks('AllGiftExchangeRecord', ({ Info }) => this.tellNews(Info));
    const SpreaderID = AppConfig.release.APP_CHANEL;
    this.asks(
      'GiftUserStockInfo',
      (stock) => {
        this.giftUserStockInfo = stock;
        this.showView();
      },
      { SpreaderID },
    );
    this.asks('GiftInfo', (data) => {
      this.data = data;
      // Must come before showView, which reads the coupon balance for the label and, through the
      // cards, for the bars.
      PlayerRecord.setLottery(data.Lottery ?? 0);
      this.showView();
    });
    // The exchange has changed the stock.
    this.hears('GiftExchange', () => this.refresh());
    this.lingText.string = tokenRule();
    this.openTab();
  }

  onToggleChecked(_event: unknown, tab: string): void {
    this.choose(Number(tab));
  }

  onBuyBtnClicked({ gift }: Ware): void {
    this.doExChange(gift, false);
  }

  /** Redeems a gift that is out of stock. This costs redeem tokens, too. */
  onYiLingExchange({ gift }: Ware): void {
    const { YiLing = 0, Lottery = 0, Desc = '' } = gift;
    const text = i18nMgr._getLabel('tip_256', [shortNumber(YiLing), shortNumber(Lottery), Desc]);
    // doExChange runs only after the player confirms, so the balances are checked as they are
    // then, not as they were when the alert opened.
    Alert.alertTxtWithConfirmAndClose({ text }, () => this.doExChange(gift, true));
  }

  onRecordBtnClicked(): void {
    RecodeData.sendRecodeById(recordPoint);
    Mgr.showWin2('Win2ExchangeRecords', (_window, records) => records.setInfos(this.infos));
  }

  onLingTipBtnClicked(): void {
    this.lingTip.active = !this.lingTip.active;
  }

  /**
   * Affordability is checked first, so its message takes precedence over the one about stock. A
   * gift of Type 0 is then requested at once, while others need the form. Only purchases without
   * tokens require stock. The Type in the request is unrelated to the gift's: it is 2 when tokens
   * are paid and 1 otherwise.
   */
  private doExChange(gift: Gift, byTokens: boolean): void {
    const { ID, Type = 0 } = gift;
    if (!canRedeem(gift, byTokens)) return;
    if (Type === 0) this.sends('GiftExchange', { ID, Type: byTokens ? 2 : 1 });
    else if (!byTokens && !waresIsExchange(gift, this.giftUserStockInfo)) Mgr.alertTxt('tip_263');
    else Mgr.showWin2('Win1duihuan', (_window, form) => form.init(gift, byTokens));
  }

  /** Opens the first tab. Some tabs require a VIP level. */
  private openTab(): void {
    const levels = UserConfigData.findCfg('giftSwitchfenye');
    // A setting with fewer levels than there are tabs closes none of them. With [0, 5, 0], a
    // player of level 3 gets tabs 0 and 2.
    const isOpen = (tab: number) => levels.length < pages.length || PlayerRecord.VipLevel() >= (levels[tab] ?? 0);
    this.tabs.forEach((toggle, tab) => {
      toggle.node.active = isOpen(tab);
    });
    // A requested tab that is closed gives way to the first open one; findIndex yields -1 if there
    // is none.
    const first = isOpen(this.showIndex) ? this.showIndex : pages.findIndex((_page, tab) => isOpen(tab));
    const toggle = this.tabs[first];
    if (toggle) toggle.isChecked = true;
    // Tab 0 is shown directly, so opening the shop there doesn't record its point 31. The index -1
    // also goes this way.
    if (first > 0) this.choose(first);
    else this.show(first);
  }

  private choose(tab: number): void {
    const point = pages[tab]?.point;
    if (point) RecodeData.sendRecodeById(point);
    this.show(tab);
  }

  private show(tab: number): void {
    // Has to be set before showView, which looks up the page by it.
    this.tab = tab;
    say(this.hint, pages[tab]?.hint ?? '');
    this.showView();
    this.list.scrollTo(0);
  }

  private showView(): void {
    const { data, giftUserStockInfo } = this;
    const page = pages[this.tab];
    if (!data) return;
    this.quanLabel.string = shortNumber(PlayerRecord.Lottery());
    this.zhenzhuLabel.string = shortNumber(PlayerRecord.FishScore());
    this.scoreLabel.string = shortNumber(PlayerRecord.Score());
    this.lingLabel.string = shortNumber(PlayerRecord.YiLingCounts());
    const gifts = page ? giftsOn(page.type, data.Info) : [];
    // Stock matters only on the goods tab, and only if isStockTold agrees. Otherwise each ware is
    // 'untold', whatever the stock answer says.
    const tellsStock = page?.type === GiftPage.goods && isStockTold();
    this.list.fill(
      gifts.map((gift) => ({ gift, stock: !tellsStock ? 'untold' : waresIsExchange(gift, giftUserStockInfo) ? 'there' : 'gone' })),
    );
  }

  /** Shows what other players have redeemed, as a moving text. It is filled only once. */
  private tellNews(records: ResponseOf<'AllGiftExchangeRecord'>['Info']): void {
    // Without this, a second answer would queue the same texts again. An empty first answer
    // doesn't count as filled.
    if (this.infos.length > 0) return;
    this.infos = records.map(({ UserID = 0, Time = '', Titile = '' }) => i18nMgr._getLabel('tip_247', [UserID, Time, Titile]));
    for (const text of this.infos) this.news.say(text);
  }
}

/**
 * Puts the daily limit into the configured text. A setting such as [1, 500] gives 500, its second
 * entry; one that isn't an array gives 10,000. Only the first %d is replaced.
 */
function tokenRule(): string {
  const rule: unknown = UserConfigData.findCfg('TokenOpen');
  const most = Array.isArray(rule) ? rule[1] : fewTokens;
  return i18nMgr._getLabel(FuncCfg.getDefineValue('TokenOpen')?.Desc ?? '').replace('%d', `${most}`);
}
