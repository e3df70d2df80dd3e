import type { BuyButton } from '#common/forms/BuyButton';
import type { ItemStrip } from '#common/forms/ItemStrip';
import type { Pages } from '#common/forms/Pages';
import { WinBase } from '#common/windows/WinBase';
import { FuncCfg } from '#data/FuncCfg';
import type { Skeleton } from '#engine/animation/Skeleton';
import type { Label } from '#engine/text/Label';
import { escapeRichText } from '#engine/text/parseRichText';
import type { RichText } from '#engine/text/RichText';
import { fullNumber, shortNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import type { ResponseOf } from '#proto/messages';
import { meanCrit } from '#rules/coinCrit';
import { OfferFamily } from '#rules/OfferFamily';
import { prizeOf } from '#rules/offerPrize';
import type { Barrage } from './Barrage';

/** What each pack brings more than the mall for the same money, in per cent; none for those that only bring more. */
const praised = [100, 130];

/** Packs whose gold is multiplied by a crit. */
export class Win1CoinCrit extends WinBase {
  readonly pages!: Pages;
  readonly chest!: Skeleton;
  readonly badge!: Label;
  readonly mean!: Label;
  readonly words!: RichText;
  readonly awards!: ItemStrip;
  readonly limit!: Label;
  readonly buy!: BuyButton;
  readonly barrage!: Barrage;

  private readonly packs = FuncCfg.getPaymentCfg(OfferFamily.Crits);
  private times: ResponseOf<'CriticalGiftTimesResp'>['Info'] = [];

  override onLoad(): void {
    this.pages.fill(this.packs.map(({ id }) => ({ text: FuncCfg.getMePay(id) })));
    this.asks('CriticalGiftTimesResp', ({ Info }) => {
      this.times = Info;
      this.show();
    });
    this.asks('CriticalGiftLogResp', ({ Log }) => {
      this.barrage.lines = Log.map((entry) => this.lineOf(entry));
    });
  }

  onBtnChangeType(): void {
    this.show();
  }

  onBtnDm(): void {
    this.barrage.on = !this.barrage.on;
  }

  private show(): void {
    const place = Math.max(0, this.pages.current);
    const pack = this.packs[place];
    if (!pack) return;
    const [base, top] = [Number(pack.gift_desc1), Number(pack.gift_desc2)];
    this.chest.setSkin(`${place + 1}`);
    this.chest.setAnimation(0, 'waits', true);
    const bonus = praised[place];
    const seal = this.badge.node.parent;
    if (seal) seal.active = bonus !== undefined;
    this.badge.string = `+${bonus}%`;
    say(this.mean, 'crit_mean', shortNumber(base * meanCrit(top)));
    this.words.string = i18nMgr._getLabel('game_1636', [shortNumber(base), `x${top}`]);
    this.awards.fill(prizeOf(pack));
    this.buy.goods = pack.id;
    const { BuyTimes = 0, TotalTimes = 0 } = this.times.find(({ GoodsId }) => GoodsId === pack.id) ?? {};
    if (this.times.length > 0) this.buy.setLeft(TotalTimes - BuyTimes);
    this.limit.string = TotalTimes ? `${i18nMgr._getLabel('game_203')} ${BuyTimes}/${TotalTimes}` : '';
  }

  /** Name, goods, multiple and gold, with commas between. */
  private lineOf(entry: string): string {
    const [name = '', goods = '', multiple = '', gold = ''] = entry.split(',');
    const number =
      1 +
      Math.max(
        0,
        this.packs.findIndex(({ id }) => `${id}` === goods),
      );
    return i18nMgr._getLabel('game_1638', [escapeRichText(name), number, multiple, fullNumber(Number(gold))]);
  }
}
