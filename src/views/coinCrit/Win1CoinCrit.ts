/*
 * Draws one pack at a time and keeps its purchase limit. Opening the window asks for the purchase
 * counts and for the log of crits. The counts are stored and trigger show(), which redraws the
 * selected page and works out whether that pack is sold out; the buy button reads this result. A
 * change of page calls show() again with the stored counts. The log only fills the moving texts,
 * and a crit message refreshes the window.
 */
import type { BuyButton } from '#common/forms/BuyButton';
import type { ItemStrip } from '#common/forms/ItemStrip';
import type { Pages } from '#common/forms/Pages';
import { alertTxt } from '#common/navigation/overlays';
import { WinBase } from '#common/windows/WinBase';
import { FuncCfg } from '#data/FuncCfg';
import type { Skeleton } from '#engine/animation/Skeleton';
import { Button } from '#engine/controls/Button';
import type { Label } from '#engine/text/Label';
import { escapeRichText } from '#engine/text/parseRichText';
import type { RichText } from '#engine/text/RichText';
import { fullNumber, shortNumber } from '#GameUtils/numbers';
import { hideNickStr } from '#GameUtils/texts';
import { i18nMgr } from '#i18n/i18nMgr';
import type { ResponseOf } from '#proto/messages';
import { OfferFamily } from '#rules/OfferFamily';
import { prizeOf } from '#rules/offerPrize';
import type { Barrage } from './Barrage';

/** For the first packs: how much more gold they bring than the shop for the same price, in percent and as an amount. */
const praised = [
  ['+100%', '1.8M'],
  ['+130%', '4.2M'],
] as const;

/** Sells packs whose gold is multiplied by a random crit. */
export class Win1CoinCrit extends WinBase {
  readonly pages!: Pages;
  readonly chest!: Skeleton;
  readonly badge!: Label;
  readonly gold!: Label;
  readonly words!: RichText;
  readonly awards!: ItemStrip;
  readonly limit!: Label;
  readonly buy!: BuyButton;
  readonly barrage!: Barrage;

  private readonly packs = FuncCfg.getPaymentCfg(OfferFamily.Crits);
  /**
   * Stays empty until the server replies, and show() treats an empty list as "not known yet".
   */
  private times: ResponseOf<'CriticalGiftTimesResp'>['Info'] = [];

  /**
   * Holds for the page that show() drew last, not for all packs.
   */
  private isSoldOut = false;

  override onLoad(): void {
    // The flag is read when the check runs, so this one function serves each page.
    this.buy.allows = () => {
      if (this.isSoldOut) alertTxt('tip_130');
      return !this.isSoldOut;
    };
    // The tabs keep the order of the packs, because show() uses the index of the current page as
    // an index into them.
    this.pages.fill(this.packs.map(({ id }) => ({ text: FuncCfg.getMePay(id) })));
    this.asks('CriticalGiftTimesResp', ({ Info }) => {
      this.times = Info;
      this.show();
    });
    this.asks('CriticalGiftLogResp', ({ Log }) => {
      this.barrage.lines = Log.map((entry) => this.lineOf(entry));
    });
    // The player's own crit is shown among the moving texts, too.
    this.hears('CriticalGiftScoreResp', () => this.refresh());
  }

  onBtnChangeType(): void {
    this.show();
  }

  onBtnDm(): void {
    this.barrage.on = !this.barrage.on;
  }

  private show(): void {
    // A page index below 0 counts as the first page.
    const place = Math.max(0, this.pages.current);
    const pack = this.packs[place];
    if (!pack) return;
    const [base, top] = [Number(pack.gift_desc1), Number(pack.gift_desc2)];
    this.chest.setSkin(`${place + 1}`);
    this.chest.setAnimation(0, 'waits', true);
    // Packs without an entry in the table, from the third on, get empty texts, and the badge is
    // hidden together with its parent.
    const [bonus = '', gold = ''] = praised[place] ?? [];
    const seal = this.badge.node.parent;
    if (seal) seal.active = bonus !== '';
    this.badge.string = bonus;
    this.gold.string = gold;
    this.words.string = i18nMgr._getLabel('game_1636', [shortNumber(base), `x${top}`]);
    this.awards.fill(prizeOf(pack));
    this.buy.goods = pack.id;
    // A pack that has no entry gets 0 of 0.
    const { BuyTimes = 0, TotalTimes = 0 } = this.times.find(({ GoodsId }) => GoodsId === pack.id) ?? {};
    // With 2 of 3 bought the pack can still be bought, with 3 of 3 it is sold out. Without the
    // length check, 0 >= 0 would mark each pack as sold out before the counts arrive.
    this.isSoldOut = this.times.length > 0 && BuyTimes >= TotalTimes;
    const button = this.buy.button.getComponent(Button);
    if (button) button.looksOff = this.isSoldOut;
    const limit = TotalTimes ? `${i18nMgr._getLabel('game_203')} ${BuyTimes}/${TotalTimes}` : '';
    this.limit.string = this.isSoldOut ? i18nMgr._getLabel('game_204') : limit;
  }

  /** Converts an entry of the log, which has the name, the goods, the multiple and the gold, separated by commas. */
  private lineOf(entry: string): string {
    const [name = '', goods = '', multiple = '', gold = ''] = entry.split(',');
    // Packs are numbered from 1, as in the skins of the chest: goods found at index 1 give 2.
    // Goods that are not among the packs give -1, which becomes 0 and so number 1.
    const number =
      1 +
      Math.max(
        0,
        this.packs.findIndex(({ id }) => `${id}` === goods),
      );
    // The name is shortened first and escaped last, so that the escaping covers the final text and
    // characters of a name can't act as markup.
    return i18nMgr._getLabel('game_1638', [escapeRichText(hideNickStr(name)), number, multiple, fullNumber(Number(gold))]);
  }
}
