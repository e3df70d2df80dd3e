/*
 * Builds a mail window with two tabs, a scrolling list and three buttons for the list as a whole,
 * plus the row that the list repeats. A row's button calls act on its MailRow with 'tap' or 'go',
 * and the list names a handler of the window for each: onLook for tap and onAnswer for go. The
 * tabs share one handler, onToggleChecked, and pass '2' or '1' as strings to tell it which was
 * chosen.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { MailRow } from '#views/mail/MailRow';
import { Win1Mail } from '#views/mail/Win1Mail';

/**
 * The tabs' centres are 224 apart, from -112 to 112, so a width of 210 leaves a gap of 14 between
 * them.
 */
const tab = { width: 210, height: 54 } as const;
/**
 * Title and content share this x, so both lines of a row begin at the same edge.
 */
const line = { align: 'left', x: -286 } as const;
/**
 * Both button faces use the same box, so a row does not shift when its face changes. Centred on
 * 296 and 150 wide, it ends at 371, just inside the frame's edge at 377.
 */
const button = { small: true, width: 150, height: 54, size: 24, x: 296 } as const;

/**
 * The right end of a row has three faces, and `view` is the one named to show at first. The
 * replied face is plain text without a click, so an answered mail offers no second reply. Four
 * rows need 4 × 96 + 3 × 4 = 396 units, slightly more than the list's height of 394.
 */
const row = prefab(MailRow, ({ Node, Frame, Picture, Text, Faces, Button }) => (
  <Node width={758} height={96}>
    <Frame look="row" width={754} height={92} />
    <Picture bind="envelope" src="res/ui/menu/letter" scale={0.8} x={-332} y={4} />
    <Text bind="title" string="" size={24} outline={dark} {...line} y={24} width={460} height={34} />
    <Text bind="content" string="" size={22} lineHeight={25} wrap {...line} y={-17} width={496} height={52} />
    <Text bind="time" string="" size={22} color={soft} align="right" x={208} y={24} width={170} height={30} />
    <Picture bindNode="gift" src="res/ui/menu/gift" scale={0.84} x={184} y={4} />
    <Faces
      bind="way"
      shown="view"
      ways={{
        view: <Button text="tip_475" look="blue" {...button} click={['act', 'tap']} />,
        reply: <Button text="tip_678" look="yellow" {...button} click={['act', 'go']} />,
        replied: <Text text="tip_677" size={24} color={soft} outline={dark} x={296} width={150} height={36} />,
      }}
    />
  </Node>
));

/** Mails from the game and from other players. */
export default prefab(Win1Mail, ({ Window, Tabs, Tab, Frame, Rows, Text, Row, Button }) => (
  <Window theme="everyday" title="game_745" width={860}>
    <Tabs x={-160} y={229}>
      <Tab text="game_749" {...tab} x={-112} checked click={['onToggleChecked', '2']} />
      <Tab text="game_748" {...tab} x={112} click={['onToggleChecked', '1']} />
    </Tabs>
    <Frame look="panel" width={778} height={404} y={2} />
    <Rows bind="list" row={row} tap="onLook" go="onAnswer" empty="game_747" width={768} height={394} gap={4} padding={5} y={2} />
    <Text text="game_746" size={22} color={0xffe9a8} outline={dark} width={770} height={30} y={-218} />
    <Row y={-258} gap={22} fit>
      <Button text="tip_844" look="blue" small width={196} height={56} size={25} click="onRefreshBtnClicked" />
      <Button text="game_744" look="red" small width={196} height={56} size={25} click="onDelAllClicked" />
      <Button text="game_481" small width={196} height={56} size={25} click="onGetAllBtnClicked" />
    </Row>
  </Window>
));

/** For pictures and tests, the server answers with one mail in each state. */
export const answers: Answers = {
  // Status runs through 0, 1 and 2, newest mail first. The middle mail leaves Attach out instead
  // of setting it to false, so a reader of this message has to take a missing field as no
  // attachment.
  MailInfoResp: () => ({
    MailInfo: [
      { MailID: 3, Title: 'mail_welcome', InsertTime: '2026-12-31 09:05', Status: 0, Attach: true },
      { MailID: 2, Title: 'mail_welcome', InsertTime: '2026-12-30 21:40', Status: 1 },
      { MailID: 1, Title: 'mail_welcome', InsertTime: '2026-12-28 18:12', Status: 2, Attach: true },
    ],
  }),
  // Private mails carry From and Content where the others have a Title. Their ids, 4 and 5, do not
  // collide with 1 to 3 above, so the two lists can be told apart by id.
  PrivateMailInfo: () => ({
    MailInfo: [
      {
        MailID: 5,
        From: 'Marina',
        Content: 'Nice shot at the whale! Meet me at the next table?',
        InsertTime: '2026-12-31 09:05',
        Status: 0,
      },
      { MailID: 4, From: 'Bo', Content: 'Ahoy!', InsertTime: '2026-12-30 10:00', Status: 1 },
    ],
  }),
};
