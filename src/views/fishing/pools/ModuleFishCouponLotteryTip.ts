import { RollingNumber } from '#common/counters/RollingNumber';
import { Mgr } from '#common/Mgr';
import { setSpriteFrame } from '#common/res/loading';
import { NewHandData } from '#data/NewHandData';
import { PlayerRecord } from '#data/PlayerRecord';
import { RecodeData } from '#data/RecodeData';
import { Component } from '#engine/Component';
import type { ProgressBar } from '#engine/controls/ProgressBar';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { G } from '#GameUtils/G';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { fullNumber } from '#GameUtils/numbers';
import { say } from '#i18n/say';
import type { ResponseOf } from '#proto/messages';
import { poolState, stageTags } from './couponPool';

type Pool = Partial<ResponseOf<'PoolInfoResp'>>;

/** Seconds for which the banner stays, seconds between two steps of its number, and the number of steps. */
const staysFor = 5;
const stepEvery = 0.016;
const steps = 100;

/** Shows the player's fish coupons. When the pool from which prizes are drawn has grown, a banner shows it for a moment. */
export class ModuleFishCouponLotteryTip extends Component {
  labFishTick!: Label;
  nodeFishCouponTip!: Node;
  labCurPool!: Label;
  labCurStateTitle!: Label;
  labCurStateTag!: Label;
  labNextStateTag!: Label;
  currentPlate!: Sprite;
  nextPlate!: Sprite;
  proBarPool!: ProgressBar;
  /** The red point, shown when a prize can be drawn. */
  nodeRedPoint!: Node;

  private config: ResponseOf<'PoolInfoResp'>['Config'] = [];
  private roll: RollingNumber | null = null;
  private targetPoolGrade = 0;

  override onLoad(): void {
    LNotificationCenter.addObserver(this, G.NotifyKey.ON_UPDATE_USER_INFO, this.onUpdateFishCoupon);
    this.onUpdateFishCoupon();
  }

  refresh({ AwardPool = 0, Config = [] }: Pool): void {
    if (this.config.length === 0) this.config = Config;
    if (this.config.length === 0) return;
    this.showStage(AwardPool);
    if (AwardPool === this.targetPoolGrade) return;
    const shown = this.targetPoolGrade === 0 ? AwardPool : Math.min(this.roll?.value ?? 0, AwardPool);
    this.targetPoolGrade = AwardPool;
    this.roll = new RollingNumber(shown, AwardPool, Math.max(1, Math.ceil((AwardPool - shown) / steps)));
    this.schedule(this.step, stepEvery);
    this.handleNodeFishCouponTipShow(true);
  }

  handleNodeFishCouponTipShow(shown: boolean, hidesAgain = true): void {
    this.unschedule(this.hide);
    this.nodeFishCouponTip.active = shown;
    if (shown && hidesAgain) this.scheduleOnce(this.hide, staysFor);
  }

  /** Shows the banner and returns it, so that a hand can point at it. */
  showBanner(): Node {
    this.handleNodeFishCouponTipShow(true);
    return this.nodeFishCouponTip;
  }

  onClickTip(): void {
    this.handleNodeFishCouponTipShow(false);
    RecodeData.sendRecodeById(95);
    Mgr.showWin1('Win1FishCouponLottery');
  }

  onClickFishCoupon(): void {
    this.handleNodeFishCouponTipShow(!this.nodeFishCouponTip.active);
  }

  onUpdateFishCoupon(): void {
    this.labFishTick.string = fullNumber(PlayerRecord.Lottery());
  }

  private readonly hide = () => {
    // The banner stays as long as a hand is pointing at it.
    if (NewHandData.getNewHandState()) this.scheduleOnce(this.hide, staysFor);
    else this.handleNodeFishCouponTipShow(false);
  };

  private readonly step = () => {
    if (!this.roll?.advance()) this.unschedule(this.step);
    this.labCurPool.string = fullNumber(this.roll?.value ?? 0);
  };

  private showStage(pool: number): void {
    const { stage, next, part } = poolState(pool, this.config);
    const canDraw = next !== 0;
    this.proBarPool.progress = part;
    this.currentPlate.node.active = canDraw;
    this.nodeRedPoint.active = canDraw;
    say(this.labCurStateTitle, canDraw ? 'game_1566' : 'game_1567');
    showTag(this.currentPlate, this.labCurStateTag, Math.max(0, stage));
    showTag(this.nextPlate, this.labNextStateTag, next);
  }
}

/** Shows the name of a stage on its plate. */
function showTag(plate: Sprite, label: Label, stage: number): void {
  const tag = stageTags[stage];
  if (!tag) return;
  setSpriteFrame(plate, `res/ui/room/stage_${stage}`);
  say(label, tag.text);
  label.node.color = tag.color;
  label.outlineColor = tag.outline;
}
