/*
 * Joins a fixed table of tiers with the server's daily counts for them, matched by position, and
 * draws the chosen tier. A reply replaces the counts and redraws the current tier, while a tab
 * only redraws with the counts at hand. The buy button reads the same counts when it asks whether
 * a purchase is allowed.
 */
import type { Countdown } from '#common/counters/Countdown';
import type { BuyButton } from '#common/forms/BuyButton';
import type { ItemStrip } from '#common/forms/ItemStrip';
import type { Pages, PageTab } from '#common/forms/Pages';
import { alertTxt } from '#common/navigation/overlays';
import { ActivityData } from '#data/ActivityData';
import { FuncCfg } from '#data/FuncCfg';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { say } from '#i18n/say';
import type { ResponseOf } from '#proto/messages';
import type { AgainPacks } from '#rules/activities/awards';
import { ItemId } from '#rules/ItemId';
import { ActivityPage } from '../ActivityPage';

type Offer = ResponseOf<'DailyAgainBuyInfoResp'>['Info'][number];

interface TierTab extends PageTab {
  readonly place: number;
}

/** Sells packs that bring more when they are bought again on the same day, and even more within an hour. */
export class Activity3039 extends ActivityPage {
  readonly pages!: Pages;
  readonly first!: ItemStrip;
  readonly again!: ItemStrip;
  readonly extra!: ItemStrip;
  /** Cover the awards that a purchase wouldn't bring now. */
  readonly firstOver!: Node;
  readonly againCover!: Node;
  readonly time!: Countdown;
  readonly limit!: Label;
  readonly buy!: BuyButton;

  private readonly tiers = ActivityData.getAllAward<AgainPacks>(3039)?.Awards ?? [];
  private offers: readonly Offer[] = [];
  /** When the offers arrived, in seconds of the server's clock. */
  private told = 0;

  override onLoad(): void {
    // Looks the offer up at each call, so it follows both the chosen tab and the latest reply.
    // Without an offer the count is 0 and the purchase is refused.
    this.buy.allows = () => {
      const { LeftTimes = 0 } = this.offers[this.pages.current] ?? {};
      if (LeftTimes < 1) alertTxt('game_228');
      return LeftTimes > 0;
    };
    this.asks('DailyAgainBuyInfoResp', ({ Info }) => {
      this.offers = Info;
      this.told = GlobalTimer.getServerTimeM();
      // Keeps the player on the same tab after a refresh. A negative index, which means no tab,
      // becomes the first one.
      this.show(Math.max(0, this.pages.current));
    });
    this.pages.fill(this.tiers.map(({ AwardName }, place): TierTab => ({ text: FuncCfg.getMePay(AwardName), place })));
  }

  onTier({ place }: TierTab): void {
    this.show(place);
  }

  private show(place: number): void {
    const tier = this.tiers[place];
    const { BuyTimes = 0, LeftTimes = 0, CountDown = 0 } = this.offers[place] ?? {};
    if (!tier) return;
    const isOver = LeftTimes < 1;
    // The first purchase of the day brings Award1, later ones Award2, so BuyTimes decides below
    // which of them is current.
    this.first.fill(tier.Award1, BuyTimes > 0);
    this.again.fill(tier.Award2);
    this.extra.fill(tier.Award3);
    this.firstOver.active = BuyTimes > 0;
    this.againCover.opacity = BuyTimes > 0 && !isOver ? 255 : 130;
    this.time.node.active = BuyTimes > 0 && CountDown > 0 && !isOver;
    // Counts to a fixed moment: a reply at 1000 with a CountDown of 3600 ends at 4600. Changing
    // tabs therefore doesn't start the time again. At the end, new offers are fetched.
    this.time.count(this.told + CountDown, () => this.refresh());
    say(this.limit, 'game_227', LeftTimes);
    this.buy.goods = tier.AwardName;
    const { Award1, Award2 } = tier;
    // The bonus shown is the gold of the award that is due now. With 100 gold in Award1 and 150 in
    // Award2, it is 100 before the first purchase, 150 after it, and 0 when none is left.
    const [, gold = 0] = (BuyTimes > 0 ? Award2 : Award1).find(([item]) => item === ItemId.Gold) ?? [];
    this.buy.showBonus(isOver ? 0 : gold);
  }
}
