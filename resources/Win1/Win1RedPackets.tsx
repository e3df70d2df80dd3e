/*
 * Lays out the invitation window, with a slowly breathing packet and a count on the left and three
 * large buttons on the right. It holds no logic: the names given to bind and click link the text
 * and the buttons to the Win1RedPackets script. The exported answers stand in for the server's
 * reply when the window is shown on test data.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { breathes } from '#prefab/kit/moves';
import { Win1RedPackets } from '#views/invitations/Win1RedPackets';

/**
 * Shared by the three buttons, each of which adds its own y. They stand 124 apart (120, -4, -128),
 * so a height of 96 leaves gaps of 28.
 */
const way = { size: 28, width: 460, height: 96, x: 142 } as const;

/** Three ways to get a red packet. */
export default prefab(Win1RedPackets, ({ Window, HeroPlace, Picture, Text, Node, Frame, Button, Glint, Row }) => (
  <Window theme="festival" title="invite_title" width={860} height={560}>
    <HeroPlace rays color={0xffc85a} width={240} height={300} x={-252} y={-160} />
    <Node x={-252} y={24} parts={[breathes(0.03, 2)]}>
      <Picture src="res/img/RedPackets/packet" scale={1.24} angle={-5} />
    </Node>
    <Glint x={-340} y={130} />
    <Frame look="well" width={270} height={46} x={-252} y={-206} />
    <Row x={-252} y={-205} gap={10} height={40} fit>
      <Text text="invite_friends" size={24} outline={dark} />
      <Text bind="numlabel" string="0" size={28} outline={dark} fade={0xffd23e} />
    </Row>
    <Button text="invite_take" {...way} y={120} click="onGetPackBtnClicked">
      <Picture src="res/img/item/item_0" scale={0.7} x={212} y={30} />
    </Button>
    <Button text="invite_send" look="yellow" {...way} y={-4} click="onSendBtnClicked" />
    <Button text="invite_see" look="blue" {...way} y={-128} click="onLookBtnClicked" />
  </Window>
));

export const answers: Answers = {
  SelectRedPackets: () => ({ BindUser: 0, BindCounts: 4, InviteExpireTime: 0 }),
};
