/*
 * Lays out one mail: its time and text, a horizontal list of rewards, and a row of buttons. The
 * list builds each entry from the separate `award` prefab, and the Faces bound as `state` shows
 * either the claim button or a text in its place. The sample fills MailData first, with the list
 * entry and then the content, and only then opens the mail by its ID.
 */
import { MailData, MailPage } from '#data/MailData';
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { ItemId } from '#rules/ItemId';
import { MailAward } from '#views/mail/MailAward';
import { Win2MailInfo } from '#views/mail/Win2MailInfo';

/**
 * Shared by both buttons and by the Faces around the second one, so that the row keeps its width
 * when the claim button gives way to the text.
 */
const button = { width: 210, height: 66 } as const;

/** A reward in a mail. If there are many, the list shows only half of the last visible one, so that players notice that they can scroll. */
const award = prefab(MailAward, ({ Node, Item, Text }) => (
  <Node width={118} height={122}>
    <Item bind="item" size={84} y={16} />
    <Text bind="words" string="" size={22} outline={dark} width={116} height={30} y={-44} />
  </Node>
));

/** A mail from the game. */
export default prefab(Win2MailInfo, ({ Window, Frame, Text, Rows, Row, Faces, Button }) => (
  <Window theme="everyday" title="game_745" width={760} height={570}>
    <Text bind="time" string="" size={22} color={soft} outline={dark} align="right" x={336} y={204} width={300} height={30} />
    <Frame look="panel" width={680} height={206} y={82} />
    <Text bind="content" string="" size={24} lineHeight={32} align="left" valign="top" wrap x={-318} y={82} width={636} height={176} />
    <Rows bind="awards" row={award} horizontal width={680} height={134} gap={4} padding={6} y={-92} />
    <Row y={-212} gap={36} height={66} fit>
      <Button text="tip_824" look="red" {...button} click="onDelBtnClicked" />
      <Faces
        bind="state"
        {...button}
        shown="claim"
        ways={{
          claim: <Button text="tip_329" {...button} click="onGetBtnClicked" />,
          claimed: <Text text="tip_140" size={27} color={soft} outline={dark} width={200} height={40} />,
        }}
      />
    </Row>
  </Window>
));

export const sample = (root: EngineNode) => {
  // Attach is only a flag here; the rewards themselves come with the content, under the same name
  // but as a list.
  const mail = { MailID: 1, Title: 'mail_welcome', TitleFormat: [], InsertTime: '2026-12-31 09:05', Attach: true };
  MailData.mailInfoResp({ MailInfo: [mail] }, MailPage.system);
  // Three rewards take 3 * 118 + 2 * 4 + 2 * 6 = 374 of the list's 680, so they fit without
  // scrolling. A sixth would start at 6 + 5 * 122 = 616 and show 64 of its 118, which is the half
  // that hints at more.
  const Attach = [
    { ID: ItemId.Lock, Counts: 3 },
    { ID: ItemId.Gold, Counts: 50000 },
    { ID: 10201, Counts: 1, Expire: 90000 },
  ];
  // The MailID must be that of the entry added above, because the two answers describe the same
  // mail.
  MailData.readMailResp({ MailID: 1, Status: 1, Content: 'mail_welcome_text', ContentFromat: ['Marina'], Attach });
  // The window gets nothing but the ID, so both answers must be in MailData before this call.
  root.getComponent(Win2MailInfo)?.setMailInfo(1);
};
