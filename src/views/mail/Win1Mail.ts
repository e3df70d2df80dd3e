/*
 * Keeps one list on screen for two pages, system mails and letters, and redraws it from MailData
 * whenever an answer has been stored there. System mails are asked for through a request
 * registered in onLoad, letters through a separate request made when their page needs them. Claims
 * and deletions start here, but the list changes when their answers arrive. The page number
 * decides which mails are drawn and which requests the buttons send.
 */
import type { Rows } from '#common/forms/Rows';
import { Mgr } from '#common/Mgr';
import { RedPointManager } from '#common/redPoints/RedPointManager';
import { Alert } from '#common/windows/Alert';
import { WinBase } from '#common/windows/WinBase';
import { allMails, LetterKind, type Mail, MailData, MailPage } from '#data/MailData';
import { guarded } from '#engine/report';
import type { ResponseOf } from '#proto/messages';
import { isRefused, mailAwards } from './mailAwards';

/** Lists mails from the game, with the awards in them, and letters from other players. */
export class Win1Mail extends WinBase {
  readonly list!: Rows<Mail>;

  private page: MailPage = MailPage.system;

  override onLoad(): void {
    this.asks('MailInfoResp', (reply) => {
      MailData.mailInfoResp(reply, MailPage.system);
      this.draw();
    });
    this.earns('AttachMail', mailAwards);
    this.hears('AttachMail', (reply) => {
      MailData.onAttachMailResp(reply);
      this.draw();
    });
    this.hears('DeleteMail', (reply) => {
      MailData.onDeleteMailResp(reply);
      this.draw();
    });
  }

  /**
   * The mails live in MailData, outside the window, so they are dropped here and the next opening
   * starts from an empty store.
   */
  override onDestroy(): void {
    MailData.clearMailInfo();
  }

  /**
   * The toggle passes its page as text. Stored mails are drawn at once, and the server is asked
   * only if the page has none.
   */
  async onToggleChecked(_event: unknown, page: string): Promise<void> {
    this.page = Number(page) as MailPage;
    this.draw();
    if (MailData.getMailInfo(this.page).length === 0) await this.onRefreshBtnClicked();
  }

  async onRefreshBtnClicked(): Promise<void> {
    if (this.page === MailPage.system) {
      this.refresh();
      return;
    }
    const letters: ResponseOf<'PrivateMailInfo'> = await this.ask('PrivateMailInfo');
    MailData.mailInfoResp(letters, MailPage.player);
    this.draw();
  }

  /**
   * An empty page gives no message. With mails but no awards left, the player is told so and
   * nothing is sent.
   */
  onGetAllBtnClicked(): void {
    if (MailData.getMailInfo(this.page).length === 0) return;
    if (MailData.isMailReward()) this.sends('AttachMail', { MailID: allMails });
    else Mgr.alertTxt('tip_675');
  }

  onDelAllClicked(): void {
    const isSystem = this.page === MailPage.system;
    if (MailData.getMailInfo(this.page).length === 0) Mgr.alertTxt(isSystem ? 'tip_674' : 'tip_673');
    else if (isSystem) Alert.confirm(MailData.isMailReward() ? 'tip_671' : 'tip_672', () => guarded('mails', () => this.clearMails()));
    else Alert.confirm('tip_670', () => guarded('letters', () => this.clearLetters()));
  }

  async onLook({ MailID = 0, Info }: Mail): Promise<void> {
    // Info is the text and awards that ReadMail brings. A mail that has it opens without another
    // request.
    if (!Info) {
      const mail = await this.ask('ReadMail', { MailID });
      // An empty answer means that there is nothing to read.
      if (!mail.MailID) return;
      // Must be stored before the window opens, because Win2MailInfo reads the mail from MailData
      // by its id.
      MailData.readMailResp(mail);
      this.draw();
    }
    Mgr.showWin2('Win2MailInfo', (_window, mail) => mail.setMailInfo(MailID));
  }

  onAnswer({ MailID = 0 }: Mail): void {
    Mgr.showWin2('Win2MailPrivate', (_window, letter) => letter.init(MailID, LetterKind.Reply, () => this.draw()));
  }

  /** Deletes all mails. Their awards are claimed first: if that fails, the mails stay. */
  private async clearMails(): Promise<void> {
    if (MailData.isMailReward()) {
      const answer = await this.ask('AttachMail', { MailID: allMails });
      // Returning here keeps DeleteMail from being sent while awards are unclaimed.
      if (isRefused(answer)) return;
      // Not awaited, so the deletion doesn't wait for the celebration to end.
      void this.celebrate();
    }
    await this.ask('DeleteMail', { MailID: allMails });
    // Mails that have arrived since the player opened the list still exist.
    this.refresh();
  }

  private async clearLetters(): Promise<void> {
    await this.ask('DeletePrivateMail');
    MailData.onDeletePrivteMailResp();
    this.draw();
  }

  /**
   * Answers can arrive after the window has gone, hence the check. The red point is only cleared
   * here, never set.
   */
  private draw(): void {
    if (!this.isValid) return;
    this.list.fill(MailData.getMailInfo(this.page));
    if (!MailData.isMailReward()) RedPointManager.productPointInfo('mail', false);
  }
}
