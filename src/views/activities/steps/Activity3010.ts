import type { ClaimWithId } from '#common/forms/ClaimRow';
import { Mgr } from '#common/Mgr';
import { LadderPage } from './LadderPage';

/** Awards for the number of fish that the player has caught today. */
export class Activity3010 extends LadderPage {
  protected readonly activity = 3010;
  protected readonly text = 'game_969';

  override onLoad(): void {
    this.asks('CatchInfoResp', ({ UserValue = 0, AwardID }) => this.show(UserValue, AwardID));
    this.pays('CatchAwardReq');
  }

  onClaim({ id }: ClaimWithId): void {
    this.sends('CatchAwardReq', { AwardID: id });
  }

  onGo(): void {
    Mgr.quickGame();
  }
}
