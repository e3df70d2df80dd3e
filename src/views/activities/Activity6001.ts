import type { Rows } from '#common/forms/Rows';
import { setVipBadge } from '#common/res/loading';
import { Alert } from '#common/windows/Alert';
import { PlayerRecord } from '#data/PlayerRecord';
import { StepPaymentData } from '#data/StepPaymentData';
import type { Sprite } from '#engine/draw/Sprite';
import type { Faces } from '#GamePrefab/Faces';
import { decodeNumbers } from '#GameUtils/json';
import type { VipTier } from './Activity6001Item';
import { ActivityPage } from './ActivityPage';

const activity = 6001;
/** Players of this VIP level or a higher one aren't advised to raise it before they claim the gift. */
const generous = 10;

/** One free gift for each VIP player. A higher VIP level brings a larger one. */
export class Activity6001 extends ActivityPage {
  /** The player's VIP level. */
  readonly badge!: Sprite;
  readonly state!: Faces;
  readonly list!: Rows<VipTier>;

  override onLoad(): void {
    this.asks('ActivityInfo', ({ ActivityInfo = '[]' }) => this.show(decodeNumbers<VipTier[]>(ActivityInfo)), { AcvitityID: activity });
    this.earns('ActivityAward');
  }

  onVipBtnClicked(): void {
    StepPaymentData.openRechargeShow();
  }

  onGetBtnClicked(): void {
    const level = PlayerRecord.VipLevel();
    const claim = () => this.sends('ActivityAward', { AcitvityID: activity, AwardID: 0 });
    if (level <= 0) StepPaymentData.openRechargeShow('activity_vip_none');
    else if (level >= generous) claim();
    else Alert.confirmAuto('activity_vip_once', 'activity_vip_rise', 'activity_claim_now', () => this.onVipBtnClicked(), claim, true);
  }

  private show(tiers: readonly VipTier[]): void {
    const level = PlayerRecord.VipLevel();
    setVipBadge(this.badge, level);
    this.state.shown = tiers.some(({ IsGot }) => IsGot) ? 'done' : level > 0 ? 'claim' : 'ahead';
    const rows = tiers.toReversed();
    this.list.fill(rows);
    this.list.scrollTo(rows.findIndex(({ Value }) => Value <= Math.max(1, level)) - 1);
  }
}
