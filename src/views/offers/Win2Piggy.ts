import { playStrip } from '#common/animations/strips';
import { ShopFunControler } from '#common/charges/ShopFunControler';
import type { Price } from '#common/forms/Price';
import { alertTxt } from '#common/navigation/overlays';
import { Alert } from '#common/windows/Alert';
import { WinBase } from '#common/windows/WinBase';
import { FuncCfg } from '#data/FuncCfg';
import { PlayerRecord } from '#data/PlayerRecord';
import type { Skeleton } from '#engine/animation/Skeleton';
import type { ProgressBar } from '#engine/controls/ProgressBar';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { RichText } from '#engine/text/RichText';
import { AudioManager } from '#GameUtils/AudioManager';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { fullNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import { observe } from '#network/message/observe';
import { SDKManager } from '#platform/SDKManager';
import type { ResponseOf } from '#proto/messages';
import { OfferFamily } from '#rules/OfferFamily';
import { LEAST } from '#rules/offers/piggyBank';

/** If less than this part of the bank is filled, the player is asked before it is opened. */
const worthwhile = 0.5;
/** The number of the hammer's pictures, the seconds for each, the seconds in which the pig bursts, and those for showing its gold. */
const [blows, blow, bursting, farewell] = [7, 0.05, 2, 2];

/** The piggy bank. It has collected a part of the gold that the player has shot with. The player buys a hammer to open it. */
export class Win2Piggy extends WinBase {
  readonly dayLabel!: RichText;
  readonly vipLabel!: RichText;
  readonly numLabel!: Label;
  readonly bar!: ProgressBar;
  readonly price!: Price;
  readonly pig!: Node;
  readonly hammer!: Sprite;
  readonly smash!: Skeleton;
  readonly finalAni!: Skeleton;
  /** Hidden when the pig is broken. */
  readonly offer!: Node;

  private figures: ResponseOf<'BankerInfoResp'> | null = null;
  private isBroken = false;
  /** Whether the pig was broken for a hammer that the server hasn't sold yet. */
  private isOrdered = false;

  override onLoad(): void {
    this.asks('BankerInfoResp', (figures) => this.bankerInfoResp(figures));
    observe(this, 'OperateError', this.mend);
    observe(this, 'ClientSocketReconnected', this.mend);
    LNotificationCenter.addObserver(this, NotifyKey.ON_PIGGY_BUY_SUCCESS, this.addCoinEffect);
  }

  onBuyBtnClicked(): void {
    const hammer = ownHammer();
    if (!this.figures || !hammer) return;
    const { NowMaxBankerScore: now = 0, LimitMaxBankerScore: most = 0 } = this.figures;
    const isShort = PlayerRecord.SMoney() < hammer.pay_money;
    const pay = () => SDKManager.pay(hammer.id, { price: hammer.pay_money });
    const open = async () => {
      await this.breakOpen();
      this.isOrdered = true;
      pay();
    };
    if (now < most * LEAST) Alert.alertTxt('tip_863');
    else if (isShort && ShopFunControler.checkIsNeedContr()) alertTxt('server_29');
    else if (isShort) pay();
    else if (now < most * worthwhile) Alert.confirm('tip_864', open);
    else void open();
  }

  private bankerInfoResp(figures: ResponseOf<'BankerInfoResp'>): void {
    // While the pig breaks, the window must go on showing what was in it.
    if (this.isBroken) return;
    this.figures = figures;
    // A payment may have raised the VIP level, and with it the price.
    this.price.goods = ownHammer()?.id ?? 0;
    const { NowMaxBankerScore: now = 0, LimitMaxBankerScore: most = 0, NowDayBankerScore: today = 0, LimitDayBankerScore = 0 } = figures;
    this.dayLabel.string = i18nMgr._getLabel('tip_865', [fullNumber(today), fullNumber(LimitDayBankerScore)]);
    this.vipLabel.string = i18nMgr._getLabel('tip_866', [fullNumber(most)]);
    this.numLabel.string = fullNumber(now);
    this.bar.progress = Math.min(1, now / (most || 1));
  }

  /** Shows the pig whole again, because the hammer wasn't sold, or the answer was lost. */
  private mend(): void {
    if (!this.isOrdered) return;
    this.isOrdered = this.isBroken = this.smash.node.active = false;
    this.pig.active = this.offer.active = true;
    this.refresh();
  }

  /** Called when the hammer has been paid. */
  private async addCoinEffect(): Promise<void> {
    this.isOrdered = false;
    this.isBroken = true;
    for (const node of [this.offer, this.pig, this.smash.node]) node.active = false;
    this.finalAni.node.active = true;
    AudioManager.sound(AudioManager.GAME_SFX.niesuidiaoluo);
    this.finalAni.setAnimation(0, 'animation');
    await this.wait(farewell);
    this.close();
  }

  /** Shows how the hammer breaks the pig. For payments with vouchers this comes before the payment. */
  private async breakOpen(): Promise<void> {
    this.isBroken = true;
    const { hammer, smash } = this;
    this.offer.active = false;
    hammer.node.active = true;
    AudioManager.sound(AudioManager.GAME_SFX.act_za_egg);
    playStrip(hammer, 'res/ani/piggy/chui', 'cz_', blows, { first: 1, seconds: blow });
    await this.wait(blows * blow);
    hammer.node.active = false;
    this.pig.active = false;
    smash.node.active = true;
    smash.setAnimation(0, 'animation');
    await this.wait(bursting);
  }
}

const ownHammer = () => FuncCfg.getPaymentCfg(OfferFamily.Hammers)[PlayerRecord.VipLevel()];
