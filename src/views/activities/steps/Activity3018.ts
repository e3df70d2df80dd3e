import { Mgr } from '#common/Mgr';
import { PlayerRecord } from '#data/PlayerRecord';
import { StepPaymentData } from '#data/StepPaymentData';
import { RICH_VIP } from '#rules/activities';
import { type LadderClaim, LadderPage } from './LadderPage';

/** Awards for the gold that the player holds, from some VIP level on. */
export class Activity3018 extends LadderPage {
  protected readonly activity = 3018;
  protected readonly text = 'activity_rich_step';

  override onLoad(): void {
    this.asks('RichInfoResp', ({ Score = 0, AwardID }) => this.show(Score, AwardID));
    this.pays('RichAwardReq');
  }

  onClaim({ id }: LadderClaim): void {
    if (PlayerRecord.VipLevel() >= RICH_VIP) this.sends('RichAwardReq', { AwardID: id });
    else StepPaymentData.openRechargeShow('VIP2以上才可领取');
  }

  onGo(): void {
    Mgr.quickGame();
  }
}
