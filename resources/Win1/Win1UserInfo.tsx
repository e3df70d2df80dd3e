/*
 * Builds the profile window in three columns: the person and account buttons, the cannon on its
 * stage, and the list of cannons. One layout serves more than one kind of viewing: controls such
 * as changing the head or the name, the account buttons and the shop buttons are collected as
 * selfNodes, so the script can treat them as one group. The list makes its rows from the cell
 * prefab. The sample fills several shared stores, because what it shows does not come from one
 * record.
 */
import { BagData } from '#data/BagData';
import { PlayerRecord } from '#data/PlayerRecord';
import { UserConfigData } from '#data/UserConfigData';
import { G } from '#GameUtils/G';
import { LS } from '#GameUtils/LS';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { CannonCell } from '#views/profile/CannonCell';
import { Win1UserInfo } from '#views/profile/Win1UserInfo';
import cannonStage from '../Prefabs/cannonStage';

/**
 * One row of the cannon list, with its own CannonCell script. The preview is an empty node that
 * gives the place and the scale for a cannon. With rows 108 high, a gap of 4 and a padding of 2,
 * three rows need 336 and so fit the list's height of 344.
 */
const cell = prefab(CannonCell, ({ Node, Frame, Picture, Text }) => (
  <Node width={268} height={108}>
    <Frame look="row" width={264} height={104} />
    <Node bindNode="preview" x={-84} scale={0.44} />
    <Picture bind="badge" x={-116} y={34} scale={0.7} />
    <Text bind="cannonName" string="" size={22} outline={dark} width={160} height={56} wrap x={46} y={8} />
    <Text bind="left" string="" size={22} color={0xffdf6b} width={160} height={28} x={46} y={-34} />
  </Node>
));

/** Information about a player. */
export default prefab(Win1UserInfo, (kit) => {
  // Takes the parts from the kit in the body, since the layout also needs the two shared sets of
  // props below.
  const { Window, Use, Node, Column, Frame, Head, Picture, Text, Button, PictureButton, HeroPlace, Row, Rows } = kit;
  // Keeps the account buttons and the button under the list alike. They add their own text and
  // handler, and a position where no column places them.
  const action = { look: 'blue', small: true, width: 250, height: 54, size: 23 } as const;
  // For the one-line facts about the player. The string starts empty, so nothing false shows
  // before the script fills it in.
  const fact = { string: '', size: 23, width: 264, height: 32 } as const;
  return (
    <Window theme="everyday" title="个人信息" width={960} height={610} onHelp="onHelp">
      <Frame look="panel" width={288} height={508} x={-310} y={-20} />
      <Node bindNode="person" x={-310}>
        <Node y={144}>
          <Picture bindNode="plusFrame" src="res/ui/fish_ui/touxiangkuang" scale={1.14} active={false} />
          <Head bind="head" scale={1.2} />
          <Picture bind="vipIcon" y={-62} scale={0.9} />
          <PictureButton bindNodes="selfNodes" src="res/ui/form/change" x={54} y={48} click="onHead" />
        </Node>
        <Text bind="nameLabel" string="" size={27} lineHeight={26} outline={dark} wrap width={196} height={44} y={42} />
        <PictureButton bindNodes="selfNodes" src="res/ui/form/change" x={120} y={42} scale={0.9} click="onName" />
        <Text bind="idLabel" {...fact} color={soft} y={8} />
        <Text bind="lvLabel" {...fact} y={-24} />
      </Node>
      <Column bindNodes="selfNodes" x={-310} y={-46} anchor={[0.5, 1]} gap={6} fit>
        <Button text="我的称号" {...action} click="onTitle" />
        <Button bindNode="passwordBtn" text="修改密码" {...action} click="onPassword" />
        <Node bindNode="phoneNode" width={270} height={96}>
          <Button text="更换手机号" {...action} y={21} click="onPhone" />
          <Text bind="txt_bind" string="" size={22} width={270} height={30} y={-24} />
        </Node>
      </Column>

      <HeroPlace x={0} y={-60} width={260} height={260} color={0x6fd0ff} rays />
      <Use prefab={cannonStage} bind="cannonStage" y={26} />
      <Frame look="well" width={300} height={52} y={-142} />
      <Text bind="useLabel" string="" size={25} outline={dark} width={220} height={38} x={16} y={-142} />
      <Picture bind="levelImg" x={-128} y={-140} />
      <Row bindNodes="selfNodes" y={-222} gap={12} fit>
        <Button text="new101" look="yellow" width={146} height={64} size={25} click="onShop" />
        <Button string="VIP" width={146} height={64} size={25} click="onVip" />
      </Row>

      <Frame look="panel" width={288} height={508} x={310} y={-20} />
      <Text bind="cannLabel" {...fact} x={310} y={206} />
      <Text bind="wingNumLabel" {...fact} x={310} y={174} />
      <Rows
        bind="cannons"
        row={cell}
        empty="player_no_cannons"
        width={276}
        height={344}
        gap={4}
        padding={2}
        anchor={[0.5, 1]}
        x={310}
        y={154}
      />
      <Button bindNodes="selfNodes" text="tip_606" {...action} x={310} y={-232} click="onMore" />
    </Window>
  );
});

/** For pictures of the window: shows a player with many cannons and wings. */
export const sample = () => {
  // Sets the type of login under the key that G holds, apart from the player's record.
  LS.set(G.cur_login_type, 1);
  // Swaps in a whole record, so the fields are given together, with the two lists of items left
  // empty.
  PlayerRecord.replace({
    UserID: 100001,
    NickName: 'Captain Coral',
    FaceID: 3,
    VipLevel: 7,
    Level: 24,
    Cannon: 5000,
    PropInfo: [],
    CrabProp: [],
    isInPlusTime: true,
    Phone: '13800001234',
  });
  UserConfigData.SpreaderConfig = { bandPhone: 1 };
  // Each ID becomes an item with a count of 1 and an Expire of 0.
  const items = [10217, 10213, 10215, 10306].map((ID) => ({ ID, Counts: 1, Expire: 0 }));
  // The CannonID joins two ids of the list, 10217 and 10306, into one number: 10217 * 100000 +
  // 10306 = 1021710306. Change it along with the list if either item goes.
  BagData.onReceiveData({ Info: { Info: items }, CannonID: 1021710306 });
};
