import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import { UserConfigData } from '#data/UserConfigData';
import type { Label } from '#engine/text/Label';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { friends } from './Win1NewRedPackets';

/** Three ways to a red packet: a friend's code, an invitation, and friends who grow. */
export class Win1RedPackets extends WinBase {
  readonly numlabel!: Label;

  /** Old players have no code to enter any more. */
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
