import { Mgr } from '../../common/Mgr';
import { gamestate } from '../../GameUtils/gamestate';
import { type LadderClaim, LadderPage } from './LadderPage';

/** Awards for the fish that the player has caught today. */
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

  /** Whoever is in a room already can go on there. */
  onGo(): void {
    Mgr.closeWin1();
    if (!gamestate.chkCanSendInFishing()) Mgr.quickGame();
  }
}
