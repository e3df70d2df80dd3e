import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { breathes } from '#prefab/kit/moves';
import { InviteGiftScr } from '#views/invitations/InviteGiftScr';

/** The player's invitation code, what it brings a friend, and what the player gets when the friend makes progress. */
export default prefab(InviteGiftScr, ({ Page, Prize, Picture, Text, Frame, Button, Prizes, Items, Glint, Row, Node }) => (
  <Page theme="festival">
    <Prize width={330} height={464} x={-280} color={0xff6a34} rays={0xffe07a}>
      <Node y={76} parts={[breathes(0.03, 2)]}>
        <Picture src="res/img/RedPackets/packet" scale={1.02} />
      </Node>
      <Text text="invite_friend_gets" size={24} outline={dark} width={300} height={32} y={-78} />
      <Row y={-118} gap={8} height={48} fit>
        <Node width={48}>
          <Picture src="res/img/item/item_0" scale={0.56} />
        </Node>
        <Text bind="numLabel" string="" size={38} outline={dark} fade={0xffd23e} />
      </Row>
      <Frame look="well" width={298} height={66} y={-186} />
      <Text text="invite_my_code" size={22} align="left" color={soft} outline={dark} width={150} height={26} x={-138} y={-172} />
      <Text bind="idLabel" string="" size={28} align="left" outline={dark} width={156} height={34} x={-138} y={-199} />
      <Button text="invite_copy" look="blue" small width={108} height={50} x={88} y={-186} click="onCopyBtnClicked" />
      <Glint x={-110} y={180} />
      <Glint x={118} y={60} after={1.4} />
    </Prize>
    <Text text="invite_as_they_grow" size={25} outline={dark} fade={0xffec9a} width={540} height={36} x={168} y={216} />
    <Prizes bind="list" texts lines={2} columns={4} width={552} height={350} x={168} y={20} />
    <Frame look="row" width={270} height={84} x={30} y={-196} />
    <Items bind="daily" size={74} x={-62} y={-196} />
    <Text text="invite_daily" size={22} lineHeight={24} align="left" outline={dark} width={174} height={52} wrap x={-16} y={-195} />
    <Button text="invite_share" width={272} height={80} size={28} x={308} y={-196} click="onShareBtnClicked" />
  </Page>
));
