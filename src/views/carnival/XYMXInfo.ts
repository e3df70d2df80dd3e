import type { Countdown } from '#common/counters/Countdown';
import type { NumericScrolling } from '#common/counters/NumericScrolling';
import type { ItemStrip } from '#common/forms/ItemStrip';
import { awardItems } from '#common/items/awardItems';
import { Mgr } from '#common/Mgr';
import { alertTxt } from '#common/navigation/overlays';
import { PageBase } from '#common/page/PageBase';
import { BagData } from '#data/BagData';
import { moneyText } from '#data/sums';
import type { Skeleton } from '#engine/animation/Skeleton';
import type { Label } from '#engine/text/Label';
import type { RichText } from '#engine/text/RichText';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { fullNumber } from '#GameUtils/numbers';
import { i18nRichText } from '#i18n/i18nRichText';
import { birds, FOOD_PRICE } from '#rules/carnival';
import { ItemId } from '#rules/ItemId';

/** Seconds in which a bird eats and shows its joy. */
const meal = 2.6;
/** Seconds from then until its gifts are shown. */
const thanks = 2;

/** Three lovebirds that the player can feed. The more food a bird takes, the better its gifts are. */
export class XYMXInfo extends PageBase {
  readonly food!: Label;
  /** Says how to get food. */
  readonly hint!: RichText;
  readonly pool!: NumericScrolling;
  readonly left!: Countdown;
  readonly gifts!: ItemStrip[];
  readonly birds!: Skeleton[];
  /** The hands that hold the food. */
  readonly hands!: Skeleton[];

  private have = -1;
  /** How often each bird has been fed. */
  private readonly meals: number[] = [];

  override onLoad(): void {
    this.hint.getComponent(i18nRichText)?.init('game_1046', [moneyText(FOOD_PRICE)]);
    for (const [i, strip] of this.gifts.entries()) strip.fill(birds[i]?.awards);
    this.asks('QiXiMiXinInfoResp', ({ Love = 0, Pool = 0, LeftSeconds = 0 }) => {
      this.have = Love;
      BagData.setItemCnt(ItemId.LuckyFood, Love);
      this.food.string = fullNumber(Love);
      this.pool.setData(Pool);
      this.left.count(GlobalTimer.getServerTimeM() + LeftSeconds);
    });
    this.earns('QiXiMiXinReq', ({ CfgProp }) => CfgProp, { refusals: 'game_1047' });
  }

  /** Feeds a bird. The player needn't wait until another one has finished. */
  async onBirdClicked(_event: unknown, place: string): Promise<void> {
    const ID = Number(place);
    if (this.have < 0) return;
    if (this.have < (birds[ID - 1]?.cost ?? 0)) {
      alertTxt('game_1047');
      return;
    }
    const { ResCode = 0, CfgProp } = await this.ask('QiXiMiXinReq', { ID });
    if (ResCode !== 0) return;
    await this.feed(ID - 1);
    await this.wait(thanks);
    await this.celebrate(awardItems(CfgProp).length);
    this.refresh();
  }

  onRankBtnClicked(): void {
    Mgr.showWin2('Win2JNHAiXinPaiHang');
  }

  private async feed(place: number): Promise<void> {
    const [bird, hand] = [this.birds[place], this.hands[place]];
    const meals = (this.meals[place] ?? 0) + 1;
    this.meals[place] = meals;
    bird?.setAnimation(0, 'animation');
    bird?.addAnimation(0, 'xunhuan', true);
    if (hand) {
      hand.node.active = true;
      hand.setAnimation(0, 'animation');
    }
    await this.wait(meal);
    // The bird may have been fed again meanwhile. Then the hand is still needed.
    if (hand && this.meals[place] === meals) hand.node.active = false;
  }
}
