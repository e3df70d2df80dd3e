/*
 * Asks for a new name and shows what the change costs. The note for a free change and the row with
 * the price both start inactive, so neither appears until the view turns one on. The field's limit
 * comes from longestNickName, which keeps the form in step with the rule. One button closes the
 * window, the other calls onSure.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { ItemId } from '#rules/ItemId';
import { longestNickName } from '#rules/typed';
import { Win2ChangeName } from '#views/profile/Win2ChangeName';

/** Changes the player's name. */
export default prefab(Win2ChangeName, ({ Window, Edit, Text, Node, Row, Picture, Button }) => (
  <Window theme="everyday" title="修改昵称" width={660} height={420}>
    <Edit bind="nickName" icon="res/ui/form/account" hint="请输入昵称" max={longestNickName} width={500} height={66} size={27} y={78} />
    <Text bindNode="free" text="tip_426" size={25} color={0xffdf6b} width={500} height={40} active={false} />
    <Row bindNode="price" gap={8} height={48} fit active={false}>
      <Text text="tip_427" size={25} />
      <Node width={50} height={48}>
        <Picture bind="coin" scale={0.5} />
      </Node>
      <Text bind="count" string="" size={25} />
    </Row>
    <Row y={-112} gap={40} fit>
      <Button text="common_7" look="yellow" width={220} height={72} click="close" />
      <Button text="game_1357" width={220} height={72} click="onSure" />
    </Row>
  </Window>
));

/**
 * Gives a cost of 50 diamonds, an item ID and a count as the price row needs for its coin and
 * number.
 */
export const answers: Answers = { NickNameInfo: () => ({ Info: { ID: ItemId.Diamonds, Counts: 50 } }) };
