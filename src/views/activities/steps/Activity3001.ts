/*
 * Hands the paid sum and the numbers of the claimed steps from the server's answer to show() of
 * LadderPage, which builds the rows. A claim sends back the number of its row.
 */
import type { ClaimWithId } from '#common/forms/ClaimRow';
import { Mgr } from '#common/Mgr';
import { LadderPage } from './LadderPage';

/** Awards for the money that the player has paid today. */
export class Activity3001 extends LadderPage {
  protected readonly activity = 3001;
  protected readonly text = 'activity_day_step';
  protected override readonly isMoney = true;

  override onLoad(): void {
    this.asks('ActivityChargeQueryResp', ({ Charge = 0, AwardID }) => this.show(Charge, AwardID));
    this.pays('ActivityChargeAwardReq');
  }

  onClaim({ id }: ClaimWithId): void {
    this.sends('ActivityChargeAwardReq', { AwardID: id });
  }

  onGo(): void {
    Mgr.showShop();
  }
}
