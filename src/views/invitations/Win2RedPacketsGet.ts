/*
 * Checks an entered code locally and sends it only if it passes. The gold is paid through `earns`,
 * while `hears` handles the same answer to inform the opener and close the window.
 */
import { hasFault } from '#common/forms/input';
import { WinBase } from '#common/windows/WinBase';
import { inviteCode } from '#data/growth';
import { PlayerRecord } from '#data/PlayerRecord';
import { UserConfigData } from '#data/UserConfigData';
import type { EditBox } from '#engine/controls/EditBox';
import type { Label } from '#engine/text/Label';
import { GlobalManager } from '#GameUtils/GlobalManager';
import { fullNumber } from '#GameUtils/numbers';
import { codeGold } from './InviteGiftScr';

const digits = 8;

/** Lets the player enter the code of the friend who has invited them. */
export class Win2RedPacketsGet extends WinBase {
  readonly editBox!: EditBox;
  readonly gold!: Label;

  private taken = () => {};

  /** `taken` is called when the server has accepted a code. */
  tells(taken: () => void): void {
    this.taken = taken;
  }

  override onLoad(): void {
    this.gold.string = fullNumber(codeGold());
    if (GlobalManager.inviteId > 0) this.editBox.string = inviteCode(GlobalManager.inviteId);
    this.earns('BindRedPackets', ({ Info }) => Info);
    this.hears('BindRedPackets', ({ Info }) => {
      // Without `Info` nothing was accepted, so the window stays open for another try.
      if (!Info) return;
      // `Win1RedPackets` only tests whether this is nonzero, so 1 is enough until a
      // `SelectRedPackets` answer stores the real ID. It is set before `taken`, whose callback may
      // refresh the opener.
      UserConfigData.inviteId = 1;
      this.taken();
      this.close();
    });
  }

  onOKBtnClicked(): void {
    const code = this.editBox.string;
    const isWrong = hasFault([code.length !== digits, 'tip_894'], [code === inviteCode(PlayerRecord.UserID()), 'tip_895']);
    if (!isWrong) this.sends('BindRedPackets', { BindUser: code });
  }
}
