import { RowBase } from '#common/forms/Rows';
import { type Mail, MailData, MailPage } from '#data/MailData';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { i18nMgr } from '#i18n/i18nMgr';

/** The width for a mail's title, and for the name of a letter's author, which has the date beside it. */
const [wide, besideDate] = [460, 316];

/** A mail from the game or a letter from a player. Only letters have an author. */
export class MailRow extends RowBase<Mail> {
  readonly envelope!: Sprite;
  readonly title!: Label;
  readonly content!: Label;
  readonly time!: Label;
  readonly gift!: Node;
  readonly way!: Faces;

  show(mail: Mail): void {
    const { Title = '', TitleFormat, Content = '', From, InsertTime = '', Status = 0 } = mail;
    const isLetter = MailData.getMailInfo(MailPage.player).includes(mail);
    this.title.string = isLetter ? `${i18nMgr._getLabel('tip_676')} ${From ?? ''}` : i18nMgr._getLabel(Title, TitleFormat);
    this.title.node.width = isLetter ? besideDate : wide;
    this.content.string = isLetter ? Content : InsertTime;
    this.time.string = isLetter ? InsertTime : '';
    this.gift.active = MailData.hasReward(mail);
    this.envelope.node.opacity = Status === 0 ? 255 : 140;
    this.way.shown = isLetter ? (Status === 0 ? 'reply' : 'replied') : 'view';
  }
}
