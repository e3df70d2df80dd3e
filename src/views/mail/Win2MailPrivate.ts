/*
 * Takes the text of a letter, checks whether the player may send it, and sends it as a new letter
 * or as a reply. The id and kind given to init decide what the window shows on loading and how the
 * request is addressed. After a successful send the opener's callback runs and the window closes.
 */
import { hasFault } from '#common/forms/input';
import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import { LetterKind, MailData, MailPage } from '#data/MailData';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import { UserConfigData } from '#data/UserConfigData';
import type { EditBox } from '#engine/controls/EditBox';
import type { Label } from '#engine/text/Label';
import { i18nMgr } from '#i18n/i18nMgr';

/** Writes a letter to another player, or an answer to one. */
export class Win2MailPrivate extends WinBase {
  readonly text!: EditBox;
  readonly from!: Label;
  readonly time!: Label;

  private id = 0;
  private kind: LetterKind = LetterKind.Private;
  private sent: (() => void) | undefined;

  /** Must be called before the window opens. `id` is the letter to answer or, for a new one, the player to whom it goes. */
  init(id: number, kind: LetterKind, sent?: () => void): void {
    Object.assign(this, { id, kind, sent });
  }

  override onLoad(): void {
    // A new letter has no predecessor to look up, since its id is a player's. The labels then stay
    // empty.
    const letter = this.kind === LetterKind.Reply ? MailData.getMailMsg(MailPage.player, this.id) : undefined;
    if (letter) this.setTitle('tip_827');
    this.from.string = letter ? `${i18nMgr._getLabel('tip_676')} ${letter.From ?? ''}` : '';
    this.time.string = letter?.InsertTime ?? '';
  }

  async onSendMailReq(): Promise<void> {
    const { id, kind } = this;
    const Content = this.text.string.trim();
    const vip = UserConfigData.findCfg('mailPrivateVipLevel');
    const isAmongNewbies = GameSceneData.isByOrCPL() && GameSceneData.getCacheRoomInfo()?.Level === 1;
    if (hasFault([UserConfigData.findCfg('mailPrivate') < 1, 'tip_829'], [isAmongNewbies, 'tip_830'])) return;
    if (vip > PlayerRecord.VipLevel()) {
      Mgr.alertTxt('tip_80', [vip]);
      return;
    }
    // Checked last, so a player who may not write at all learns that before being told that the
    // text is empty.
    if (hasFault([Content === '', 'game_1644'])) return;
    const isReply = kind === LetterKind.Reply;
    // The id fills just one of two fields: 42 gives ToUser 0 and ReplyID 42 for a reply, but
    // ToUser 42 and ReplyID 0 for a new letter.
    await this.ask('SendLetterReq', { ToUser: isReply ? 0 : id, Content, ReplyID: isReply ? id : 0 });
    Mgr.alertTxt(isReply ? 'tip_833' : 'tip_834');
    MailData.privateMailInfo(id, kind);
    this.sent?.();
    this.close();
  }
}
