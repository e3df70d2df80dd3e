/*
 * Passes the paid sum and the claimed steps from the weekly answer to show() of LadderPage, which
 * draws them as sums of money and sorts them by state. Answers to claims are handled by pays().
 */
import type { ClaimWithId } from '#common/forms/ClaimRow';
import { Mgr } from '#common/Mgr';
import { LadderPage } from './LadderPage';

/** Awards for the money that the player has paid this week. */
export class Activity3063 extends LadderPage {
  protected readonly activity = 3063;
  protected readonly text = 'activity_week_step';
  protected override readonly isMoney = true;
  protected override readonly isSorted = true;

  override onLoad(): void {
    this.asks('ActivityWeekChargeQueryResp', ({ Charge = 0, AwardID }) => this.show(Charge, AwardID));
    this.pays('ActivityWeekChargeAwardReq');
  }

  onClaim({ id }: ClaimWithId): void {
    this.sends('ActivityWeekChargeAwardReq', { AwardID: id });
  }

  onGo(): void {
    Mgr.showShop();
  }
}
