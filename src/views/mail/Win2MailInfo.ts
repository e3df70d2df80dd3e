import type { Rows } from '#common/forms/Rows';
import { Alert } from '#common/windows/Alert';
import { WinBase } from '#common/windows/WinBase';
import { MailData, MailPage } from '#data/MailData';
import { guarded } from '#engine/report';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { i18nMgr } from '#i18n/i18nMgr';
import type { AwardItem } from '#rules/AwardItem';
import { isRefused, mailAwards } from './mailAwards';

/** Shows a mail from the game, and the awards that came with it. */
export class Win2MailInfo extends WinBase {
  readonly content!: Label;
  readonly time!: Label;
  readonly awards!: Rows<AwardItem>;
  /** Says whether the awards can still be claimed. Hidden for mails without awards. */
  readonly state!: Faces;

  private id = 0;

  /** Must be called before the window opens. */
  setMailInfo(id: number): void {
    this.id = id;
  }

  override onLoad(): void {
    this.earns('AttachMail', mailAwards);
    const { Title = '', TitleFormat, InsertTime = '', Info } = this.mail ?? {};
    if (Title) this.setTitle(Title, ...(TitleFormat ?? []));
    this.content.string = i18nMgr._getLabel(Info?.Content ?? '', Info?.ContentFromat);
    this.time.string = InsertTime;
    this.awards.fill(Info?.Attach ?? []);
    this.showState();
  }

  async onGetBtnClicked(): Promise<void> {
    await this.claim();
  }

  onDelBtnClicked(): void {
    Alert.confirm(this.hasReward ? 'tip_826' : 'tip_825', () => guarded('mail', () => this.remove()));
  }

  /** Deletes the mail. Its awards are claimed first: if that fails, the mail stays. */
  private async remove(): Promise<void> {
    if (this.hasReward && !(await this.claim())) return;
    await this.ask('DeleteMail', { MailID: this.id });
    this.close();
  }

  /** Returns whether the player has got the awards. */
  private async claim(): Promise<boolean> {
    const answer = await this.ask('AttachMail', { MailID: this.id });
    this.showState();
    void this.celebrate();
    return !isRefused(answer);
  }

  private get mail() {
    return MailData.getMailMsg(MailPage.system, this.id);
  }

  private get hasReward(): boolean {
    return this.mail !== undefined && MailData.hasReward(this.mail);
  }

  private showState(): void {
    this.state.node.active = this.mail?.Attach === true;
    this.state.shown = this.hasReward ? 'claim' : 'claimed';
  }
}
