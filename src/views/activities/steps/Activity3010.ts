import { Mgr } from '#common/Mgr';
import { type LadderClaim, LadderPage } from './LadderPage';

/** Awards for the number of fish that the player has caught today. */
export class Activity3010 extends LadderPage {
  protected readonly activity = 3010;
  protected readonly text = 'game_969';

  override onLoad(): void {
    this.asks('CatchInfoResp', ({ UserValue = 0, AwardID }) => this.show(UserValue, AwardID));
    this.pays('CatchAwardReq');
  }

  onClaim({ id }: LadderClaim): void {
    this.sends('CatchAwardReq', { AwardID: id });
  }

  onGo(): void {
    Mgr.quickGame();
  }
}
