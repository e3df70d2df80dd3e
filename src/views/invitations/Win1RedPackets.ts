import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import { UserConfigData } from '#data/UserConfigData';
import type { Label } from '#engine/text/Label';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { friends } from './Win1NewRedPackets';

/** Shows three ways to get a red packet: entering a friend's code, inviting friends, and the progress of these friends. */
export class Win1RedPackets extends WinBase {
  readonly numlabel!: Label;

  /** Whether the player is new enough to enter a friend's code. */
  private isNew = false;

  override onLoad(): void {
    this.asks('SelectRedPackets', ({ BindUser = 0, BindCounts = 0, InviteExpireTime = 0 }) => {
      UserConfigData.inviteId = BindUser;
      this.isNew = BindUser === 0 && InviteExpireTime > GlobalTimer.getServerTimeM();
      this.numlabel.string = `${BindCounts}`;
    });
  }

  onGetPackBtnClicked(): void {
    if (this.isNew) Mgr.showWin2('Win2RedPacketsGet', (_window, form) => form.tells(() => this.refresh()));
    else Mgr.alertTxt(UserConfigData.inviteId ? 'tip_237' : 'invite_old');
  }

  onSendBtnClicked(): void {
    Mgr.showWin2('Win2NewRedPacketsSend');
  }

  onLookBtnClicked(): void {
    Mgr.showWin1('Win1NewRedPackets', (_window, packets) => {
      packets.first = friends;
    });
  }
}
