import type { ClaimWithId } from '#common/forms/ClaimRow';
import { Mgr } from '#common/Mgr';
import { PlayerRecord } from '#data/PlayerRecord';
import { StepPaymentData } from '#data/StepPaymentData';
import { RICH_VIP } from '#rules/activities';
import { LadderPage } from './LadderPage';

/** The pictures of heaps of gold. Each is used for steps that need more gold than `above`. */
const heaps = [
  { above: 100_000_000, picture: 'res/ui/goods/gold_6' },
  { above: 10_000_000, picture: 'res/ui/goods/gold_4' },
  { above: 0, picture: 'res/ui/goods/gold_1' },
] as const;

/** Awards for the amount of gold that the player owns, from a certain VIP level on. */
export class Activity3018 extends LadderPage {
  protected readonly activity = 3018;
  protected readonly text = 'activity_rich_step';

  override onLoad(): void {
    this.asks('RichInfoResp', ({ Score = 0, AwardID }) => this.show(Score, AwardID));
    this.pays('RichAwardReq');
  }

  protected override pictureOf(need: number): string | undefined {
    return heaps.find(({ above }) => need > above)?.picture;
  }

  onClaim({ id }: ClaimWithId): void {
    if (PlayerRecord.VipLevel() >= RICH_VIP) this.sends('RichAwardReq', { AwardID: id });
    else StepPaymentData.openRechargeShow('VIP2以上才可领取');
  }

  onGo(): void {
    Mgr.quickGame();
  }
}
