import { RecodeData } from '#data/RecodeData';
import { SeaInvitation } from './SeaInvitation';

/** Seconds after which players whose cannon is good enough are taken to the sea automatically. */
const patience = 10;
/** Tracking points of players who may go to the sea: for the invitation, and when they go. */
const [invited, gone] = [168, 169];

/** Invites players of the first sea to the octopus's sea. */
export class Win1CrabPreview extends SeaInvitation {
  protected readonly level = 2;
  protected readonly opensAt = 100;

  override onLoad(): void {
    super.onLoad();
    if (!this.mayGo) return;
    RecodeData.sendRecodeById(invited);
    this.scheduleOnce(() => this.endCall(), patience);
  }

  override endCall(): void {
    if (this.mayGo) RecodeData.sendRecodeById(gone);
    super.endCall();
  }
}
