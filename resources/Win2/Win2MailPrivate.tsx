/*
 * Builds a form with the other player's name and the time at the top, an input field for at most
 * 60 characters, and one send button. The name and time are bound and start empty. The sample
 * stores a received letter first and then opens the form as a reply to it.
 */
import { LetterKind, MailData, MailPage } from '#data/MailData';
import type { Node } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { Win2MailPrivate } from '#views/mail/Win2MailPrivate';

/** Lets players write a mail to another player. */
export default prefab(Win2MailPrivate, ({ Window, Text, Edit, Button }) => (
  <Window theme="everyday" title="game_748" width={760} height={420}>
    <Text bind="from" string="" size={25} outline={dark} align="left" x={-320} y={112} width={380} height={36} />
    <Text bind="time" string="" size={22} color={soft} outline={dark} align="right" x={320} y={112} width={240} height={30} />
    <Text text="tip_823" size={24} outline={dark} align="left" x={-320} y={64} width={300} height={34} />
    <Edit bind="text" hint="mail_write" max={60} width={650} height={72} y={10} />
    <Button text="game_781" width={230} height={72} y={-112} click="onSendMailReq" />
  </Window>
));

export const sample = (root: Node) => {
  const letter = { MailID: 5, TitleFormat: [], From: 'Marina', InsertTime: '2026-12-31 09:05' };
  // The letter goes to the page for mail from players, not to the system page.
  MailData.mailInfoResp({ MailInfo: [letter] }, MailPage.player);
  // As init gets only the ID and the kind of letter, the letter with ID 5 must already be in
  // MailData.
  root.getComponent(Win2MailPrivate)?.init(5, LetterKind.Reply);
};
