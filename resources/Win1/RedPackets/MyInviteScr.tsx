/*
 * Lists the friends who have joined, with their number and a button to share below. The page hands
 * the `friend` prefab to the list, which repeats it for each friend and shows a text of its own
 * when there are none. The sample answer supplies the count and the friends together.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { MyInviteItemScr } from '#views/invitations/MyInviteItemScr';
import { MyInviteScr } from '#views/invitations/MyInviteScr';

/**
 * Used for both the row's node and its frame, so that they can't drift apart. It has to stay
 * within the list's width of 892.
 */
const size = { width: 874, height: 152 };

const friend = prefab(MyInviteItemScr, ({ Node, Frame, Head, Text, Items }) => (
  <Node {...size}>
    <Frame look="row" {...size} />
    <Head scale={0.96} x={-376} />
    <Text bind="nameLabel" string="" size={24} align="left" outline={dark} width={196} height={34} x={-324} y={18} />
    <Text bind="vip" string="" size={23} align="left" outline={dark} fade={0xffd23e} width={120} height={30} x={-324} y={-18} />
    <Items bind="awards" size={66} gap={4} columns={8} ticks x={148} />
  </Node>
));

/** The friends who have used the player's invitation code. */
export default prefab(MyInviteScr, ({ Page, Text, Rows, Button, Row, Picture, Node }) => (
  <Page theme="festival">
    <Rows bind="list" row={friend} empty="invite_nobody" gap={6} width={892} height={384} y={42} />
    <Row anchor={[0, 0.5]} x={-420} y={-200} gap={12} height={60} fit>
      <Node width={56}>
        <Picture src="res/img/RedPackets/packet" scale={0.3} />
      </Node>
      <Text text="invite_friends" size={27} outline={dark} />
      <Text bind="num1Label" string="0" size={36} outline={dark} fade={0xffd23e} />
    </Row>
    <Text text="invite_friends_bring" size={22} lineHeight={25} outline={dark} width={250} height={54} wrap x={-26} y={-200} />
    <Button text="invite_share" width={320} height={74} size={30} x={270} y={-200} click="onShareBtnClicked" />
  </Page>
));

export const answers: Answers = {
  // The count is written by hand and has to match the three names. Levels go 2, 1, 0, and each
  // friend has one task fewer than the one before: four, three, then two.
  CheckRedPacketsInfo: () => ({
    ShareUserCount: 3,
    Info: ['Captain Coral', 'Neptune', 'Old Salt'].map((NickName, i) => ({
      NickName,
      VipLevel: 2 - i,
      TaskID: [500, 501, 508, 509].slice(i),
    })),
  }),
};
