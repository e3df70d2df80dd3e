import type { Countdown } from '#common/counters/Countdown';
import type { NumericScrolling } from '#common/counters/NumericScrolling';
import type { ItemStrip } from '#common/forms/ItemStrip';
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

/** Seconds in which a bird is fed and shows its joy. */
const meal = 2.6;

/** Three lovebirds to feed: the more one eats, the better its gifts. */
export class XYMXInfo extends PageBase {
  readonly food!: Label;
  /** How food is had. */
  readonly hint!: RichText;
  readonly pool!: NumericScrolling;
  readonly left!: Countdown;
  readonly gifts!: ItemStrip[];
  readonly birds!: Skeleton[];
  /** Hands with food. */
  readonly hands!: Skeleton[];

  private have = -1;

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
    this.earns('QiXiMiXinReq', ({ CfgProp }) => CfgProp, { refusals: { tooFew: 'game_1047' } });
  }

  onBirdClicked(_event: unknown, place: string): void {
    const ID = Number(place);
    if (this.have < 0) return;
    if (this.have < (birds[ID - 1]?.cost ?? 0)) {
      alertTxt('game_1047');
      return;
    }
    this.plays(async () => {
      const { ResCode = 0 } = await this.ask('QiXiMiXinReq', { ID });
      if (ResCode !== 0) return;
      const [bird, hand] = [this.birds[ID - 1], this.hands[ID - 1]];
      bird?.setAnimation(0, 'animation');
      bird?.addAnimation(0, 'xunhuan', true);
      if (hand) {
        hand.node.active = true;
        hand.setAnimation(0, 'animation');
      }
      await this.wait(meal);
      if (hand) hand.node.active = false;
      await this.celebrate();
    });
  }

  onRankBtnClicked(): void {
    Mgr.showWin2('Win2JNHAiXinPaiHang');
  }
}
